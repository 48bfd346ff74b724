import type { ImageSource, ImageProps as ViewProps } from 'expo-image';

export type { ImageSource };

/** The props that both the native image view and the browser's `img` element support. */
export type ImageProps = Pick<
  ViewProps,
  | 'accessible'
  | 'alt'
  | 'cachePolicy'
  | 'contentFit'
  | 'draggable'
  | 'loading'
  | 'onLoadEnd'
  | 'onProgress'
  | 'priority'
  | 'recyclingKey'
  | 'style'
  | 'testID'
> & {
  source: ImageSource | number;
  /**
   * Paints an icon in this colour. Use it only with `contentFit="contain"`. In the browser, `onLoad` and `onError` are then not
   * called.
   */
  tintColor?: string;
  /** Shows a grey box until the picture is loaded. Use it for large pictures, which would otherwise leave a white gap. */
  hasBone?: boolean;
  onError?: () => void;
  onLoad?: (event: { source: { width: number; height: number } }) => void;
};
