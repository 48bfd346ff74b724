import { type ComponentProps, useState } from 'react';
import { ResizedImage } from '@/design/atoms/ResizedImage';

type Props = Pick<ComponentProps<typeof ResizedImage>, 'alt' | 'style' | 'onError'> & {
  uri?: string | null;
  width: number;
  /** The height until the picture is loaded and its proportions are known. */
  expectedHeight: number;
  /** The size that is requested from the image resizing service. */
  asked: { width?: number; height?: number };
};

/** A picture with a fixed width. Its height follows from its proportions. */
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
