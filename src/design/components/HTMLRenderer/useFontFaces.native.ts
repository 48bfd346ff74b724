/** Returns no CSS, because web views on phones can use the phone's Thai font. */
export const useFontFaces = () => '';
