import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { getResizedImgSource } from '../images/getResizedImgUri';
import { Image } from './Image';
import type { ImageProps, ImageSource } from './Image/types';

const contentFits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'scale-down' } as const;

type Props = Omit<ImageProps, 'source'> & {
  source?: ImageSource | number | null;
  /** The size to request from the resize service. `style` sets the size on the screen. */
  width?: number;
  height?: number;
  resizeMode?: keyof typeof contentFits;
  /** Rendered on top of the picture. */
  children?: ReactNode;
};

/** Loads a picture through the resize service, and caches it. */
export function ResizedImage({
  source,
  width,
  height,
  resizeMode = 'cover',
  style,
  children,
  ...image
}: Props) {
  if (!source) return null;

  const picture = (
    <Image
      cachePolicy="memory-disk"
      contentFit={contentFits[resizeMode]}
      {...image}
      source={getResizedImgSource(source, { width, height })}
      style={children ? StyleSheet.absoluteFill : style}
    />
  );
  if (!children) return picture;

  return (
    <View style={[styles.frame, style as ViewStyle]}>
      {picture}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
