import { Asset } from 'expo-asset';
import { fonts } from './tokens/fonts';

const { notoSans, notoLooped, roboto, commonFont } = fonts.family;

const files = {
  [notoSans.regular]: require('@expo-google-fonts/noto-sans-thai/400Regular/NotoSansThai_400Regular.ttf'),
  [notoSans.semi]: require('@expo-google-fonts/noto-sans-thai/600SemiBold/NotoSansThai_600SemiBold.ttf'),
  [notoSans.bold]: require('@expo-google-fonts/noto-sans-thai/700Bold/NotoSansThai_700Bold.ttf'),
  [notoLooped.regular]: require('@expo-google-fonts/noto-sans-thai-looped/400Regular/NotoSansThaiLooped_400Regular.ttf'),
  [roboto.regular]: require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
  [roboto.bold]: require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'),
  [commonFont.regular]: require('@expo-google-fonts/ibm-plex-sans-thai/400Regular/IBMPlexSansThai_400Regular.ttf'),
  [commonFont.semi]: require('@expo-google-fonts/ibm-plex-sans-thai/600SemiBold/IBMPlexSansThai_600SemiBold.ttf'),
  [commonFont.bold]: require('@expo-google-fonts/ibm-plex-sans-thai/700Bold/IBMPlexSansThai_700Bold.ttf'),
};

const THAI_AND_BAHT = 'U+0E00-0E7F';

function register(family: string, file: number, unicodeRange?: string) {
  // Registers each file for all font weights, so that the browser does not make the letters bolder itself.
  const descriptors = { weight: '100 900', display: 'block', unicodeRange } as const;
  const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`, descriptors);
  document.fonts.add(face);
  return face;
}

/**
 * Registers the app's fonts, without waiting for them to load. The two fonts that every screen needs are loaded now, the others
 * when a text first uses them.
 */
export function loadFonts(): void {
  for (const [family, file] of Object.entries(files)) {
    const face = register(family, file);
    const onEveryScreen = family === notoSans.regular || family === notoSans.semi;
    if (onEveryScreen) face.load().catch(() => console.warn(`The font ${family} did not load`));
  }
  // Uses the Thai font for Thai letters and "฿", because Roboto, the font for numbers, does not contain them. Phones do this
  // automatically.
  register(roboto.regular, files[notoSans.regular], THAI_AND_BAHT);
  register(roboto.bold, files[notoSans.bold], THAI_AND_BAHT);
}
