/** A phone's web view has Thai letters of its own. */
export const useFontFaces = () => '';
