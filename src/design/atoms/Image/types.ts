import type { ImageSource, ImageProps as ViewProps } from 'expo-image';

export type { ImageSource };

/** What both the phone's image view and the browser's plain element can do. */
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
  /** For a glyph that is `contain`ed. In the browser it then reports neither load nor error. */
  tintColor?: string;
  /** A grey box stands in its place until it is loaded: for a large picture, which else leaves a white hole. */
  hasBone?: boolean;
  onError?: () => void;
  onLoad?: (event: { source: { width: number; height: number } }) => void;
};
