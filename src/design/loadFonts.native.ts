import { loadAsync } from 'expo-font';
import { attempt } from '@/platform/guard';
import { fonts } from './tokens/fonts';

/**
 * The fonts are built into the app (`expo-font` in app.json) and there from the first frame. Only the looped
 * one is loaded here: iOS knows a built-in font by the name inside its file, and ours differs from that.
 */
export function loadFonts(): void {
  attempt('Loading fonts', () =>
    loadAsync(
      fonts.family.notoLooped.regular,
      require('@expo-google-fonts/noto-sans-thai-looped/400Regular/NotoSansThaiLooped_400Regular.ttf'),
    ),
  );
}
