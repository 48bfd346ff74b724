import { loadAsync } from 'expo-font';
import { attempt } from '@/platform/guard';
import { fonts } from './tokens/fonts';

/**
 * The fonts are built into the app (`expo-font` in app.json) and available at once. Only the looped font is loaded here. iOS
 * finds a built-in font by the name inside its file, and the app uses a different name for the looped font.
 */
export function loadFonts(): void {
  attempt('Loading fonts', () =>
    loadAsync(
      fonts.family.notoLooped.regular,
      require('@expo-google-fonts/noto-sans-thai-looped/400Regular/NotoSansThaiLooped_400Regular.ttf'),
    ),
  );
}
