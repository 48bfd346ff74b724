import { Platform } from 'react-native';

/**
 * Props for a box of a list's row in which no view is placed absolutely or by `zIndex`, skeletons aside.
 * The browser then paints it in one go, not view by view (see `public/index.html`).
 */
export const unlayered: object = Platform.OS === 'web' ? { dataSet: { unlayered: '' } } : {};

/** Props for the exceptions in such a box: a view that is placed absolutely, and the one that it is placed in. */
export const layered: object = Platform.OS === 'web' ? { dataSet: { layered: '' } } : {};
