import { type ComponentProps, useState } from 'react';
import { ResizedImage } from '@/design/atoms/ResizedImage';

type Props = Pick<ComponentProps<typeof ResizedImage>, 'alt' | 'style' | 'onError'> & {
  uri?: string | null;
  width: number;
  /** Holds the place until the picture has told its own proportions. */
  expectedHeight: number;
  /** What the resize service is asked for. */
  asked: { width?: number; height?: number };
};

/** A picture of a given width that is as high as its proportions ask. */
export function FittedImage({ uri, width, expectedHeight, asked, alt = '', style, onError }: Props) {
  const [ratio, setRatio] = useState<number>();
  return (
    <ResizedImage
      {...asked}
      source={{ uri: uri ?? undefined }}
      alt={alt}
      hasBone
      resizeMode="contain"
      onError={onError}
      onLoad={({ source }) => source.width > 0 && setRatio(source.height / source.width)}
      style={[style, { width, height: ratio ? width * ratio : expectedHeight }]}
    />
  );
}
