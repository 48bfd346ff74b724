import { Platform } from 'react-native';

/**
 * Props for a container in a list row. In the browser, all views in the container are then painted together, which is faster
 * (see `public/index.html`). Views with an absolute position or a `zIndex` need the props `layered`.
 */
export const unlayered: object = Platform.OS === 'web' ? { dataSet: { unlayered: '' } } : {};

/**
 * Props for a view with an absolute position or a `zIndex` inside an `unlayered` container. The ancestor from which the
 * position is measured needs these props too. Views in a skeleton do not need them.
 */
export const layered: object = Platform.OS === 'web' ? { dataSet: { layered: '' } } : {};
