import { Dimensions } from 'react-native';

/** Returns a size whose height is `heightRatio` per cent of its width. */
export const getResponsiveSize = ({ size, heightRatio }: { size: number; heightRatio: number }) => ({
  width: size,
  height: (size / 100) * heightRatio,
});

export const SLIDER_IMAGE_HEIGHT = 260;
export const SLIDER_CONTAINER_HEIGHT = 300;

/**
 * The expected size of a carousel of products. It uses the window's width, because in the browser the screen's width is that of
 * the whole monitor.
 */
export const ESTIMATED_PRODUCT_LIST_SIZE = { width: Dimensions.get('window').width, height: 402 };
