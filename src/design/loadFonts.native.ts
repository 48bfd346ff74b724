import { loadAsync } from 'expo-font';
import { attempt } from '@/platform/guard';
import { fonts } from './tokens/fonts';

/**
 * Loads the Thai font with looped letters. All other fonts are built into the app (`expo-font` in app.json). This font is not,
 * because iOS finds a built-in font only by the name inside its file, and the app uses another name.
 */
export function loadFonts(): void {
  attempt('Loading fonts', () =>
    loadAsync(
      fonts.family.notoLooped.regular,
      require('@expo-google-fonts/noto-sans-thai-looped/400Regular/NotoSansThaiLooped_400Regular.ttf'),
    ),
  );
}
