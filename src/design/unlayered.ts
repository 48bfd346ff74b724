import { Platform } from 'react-native';

/**
 * Props for a container in a list row. In the browser, all views in the container are then painted together, which is faster
 * (see `public/index.html`). Use these props only if no view in the container has an absolute position or a `zIndex`. Only
 * views in a skeleton may have them.
 */
export const unlayered: object = Platform.OS === 'web' ? { dataSet: { unlayered: '' } } : {};

/**
 * Props for exceptions inside an `unlayered` container: a view with an absolute position, and the view that it is placed in.
 */
export const layered: object = Platform.OS === 'web' ? { dataSet: { layered: '' } } : {};
