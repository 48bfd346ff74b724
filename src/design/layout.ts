import { Dimensions } from 'react-native';

/** A box whose height is `heightRatio` per cent of its width. */
export const getResponsiveSize = ({ size, heightRatio }: { size: number; heightRatio: number }) => ({
  width: size,
  height: (size / 100) * heightRatio,
});

export const SLIDER_IMAGE_HEIGHT = 260;
export const SLIDER_CONTAINER_HEIGHT = 300;

/** What a carousel of products is expected to measure. The window, as in the browser the screen is the whole monitor. */
export const ESTIMATED_PRODUCT_LIST_SIZE = { width: Dimensions.get('window').width, height: 402 };
