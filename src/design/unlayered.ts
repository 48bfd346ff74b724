import { Platform } from 'react-native';

/**
 * Props for a container in a list row. In the browser, all views in the container are then painted together, which is faster
 * (see `public/index.html`). Views with an absolute position or a `zIndex` need the props `layered`.
 */
export const unlayered: object = Platform.OS === 'web' ? { dataSet: { unlayered: '' } } : {};

/**
 * Props for a view with an absolute position or a `zIndex` inside an `unlayered` container, and for the view in which it is
 * placed. Views in a skeleton do not need these props.
 */
export const layered: object = Platform.OS === 'web' ? { dataSet: { layered: '' } } : {};
