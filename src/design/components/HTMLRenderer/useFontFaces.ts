import { Asset } from 'expo-asset';
import { use } from 'react';

async function fontFace(asset: number, weight: number) {
  const reply = await fetch(Asset.fromModule(asset).uri);
  const file = new Uint8Array(await reply.arrayBuffer());
  const data = btoa(Array.from(file, (byte) => String.fromCharCode(byte)).join(''));
  return `@font-face { font-family: App; font-weight: ${weight}; src: url(data:font/ttf;base64,${data}); }`;
}

let faces: Promise<string> | undefined;

function loadFaces() {
  const regular = require('@expo-google-fonts/noto-sans-thai/400Regular/NotoSansThai_400Regular.ttf');
  const semi = require('@expo-google-fonts/noto-sans-thai/600SemiBold/NotoSansThai_600SemiBold.ttf');
  faces ??= Promise.all([fontFace(regular, 400), fontFace(semi, 600)]).then(
    (rules) => rules.join(''),
    () => '',
  );
  return faces;
}

/**
 * Returns CSS that contains the app's font, for the iframe that shows a table. The iframe cannot load font files, and some
 * computers have no Thai font.
 */
export const useFontFaces = () => use(loadFaces());
