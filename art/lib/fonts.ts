import type { ResvgRenderOptions } from '@resvg/resvg-js';
import { inRepo } from './paths';

const WEIGHTS = ['400Regular', '500Medium', '600SemiBold', '700Bold'];
const HEAVY = ['800ExtraBold', '900Black'];

const FAMILIES = [
  { folder: 'roboto', stem: 'Roboto', cuts: [...WEIGHTS, ...HEAVY, '700Bold_Italic', '900Black_Italic'] },
  { folder: 'noto-sans-thai', stem: 'NotoSansThai', cuts: [...WEIGHTS, ...HEAVY] },
  { folder: 'ibm-plex-sans-thai', stem: 'IBMPlexSansThai', cuts: WEIGHTS },
];

/**
 * The `font` option for the SVG renderer resvg. The fonts are "Roboto" (the default), "Noto Sans Thai" and "IBM Plex Sans
 * Thai".
 */
export const fontOptions: ResvgRenderOptions['font'] = {
  loadSystemFonts: false,
  defaultFontFamily: 'Roboto',
  sansSerifFamily: 'Roboto',
  fontFiles: FAMILIES.flatMap(({ folder, stem, cuts }) =>
    cuts.map((cut) => inRepo('node_modules/@expo-google-fonts', folder, cut, `${stem}_${cut}.ttf`)),
  ),
};
