import { loadAsync } from 'expo-font';
import { attempt } from '@/platform/guard';
import { fonts } from './tokens/fonts';

/**
 * Loads only the looped font. All other fonts are built into the app (`expo-font` in app.json) and available at once. iOS finds
 * a built-in font by the name inside its file, but the app uses a different name for the looped font.
 */
export function loadFonts(): void {
  attempt('Loading fonts', () =>
    loadAsync(
      fonts.family.notoLooped.regular,
      require('@expo-google-fonts/noto-sans-thai-looped/400Regular/NotoSansThaiLooped_400Regular.ttf'),
    ),
  );
}
