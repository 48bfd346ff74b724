import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { Image } from '@/design/atoms/Image';
import { type ImageKey, imageAssets } from '@/design/images/imageAssets';
import type { Area, IconComponent, IconProps } from './types';

type PictureProps = { image: ImageKey; imageStyle: ImageStyle; style?: StyleProp<ViewStyle> };

export function Picture({ image, imageStyle, style }: PictureProps) {
  const picture = (
    <Image
      source={imageAssets[image]}
      contentFit="contain"
      loading="eager"
      alt=""
      accessible={false}
      style={imageStyle}
    />
  );
  return style ? <View style={style}>{picture}</View> : picture;
}

export const square = (side: number): Area => ({ width: side, height: side });

type Sized = {
  size: number;
  /** The image's area, where it is not `size` square. */
  area?: (size: number) => Area;
};

type PictureRow = (Sized | Area) & {
  image: ImageKey;
  /** A style of the outer view, under the caller's. */
  box?: (area: Area) => ViewStyle;
};

function areaOf(row: Sized | Area, { size, width, height }: IconProps): Area {
  if ('size' in row) return (row.area ?? square)(Number(size ?? row.size));
  return { width: Number(width ?? row.width), height: Number(height ?? row.height) };
}

/** An icon that shows a packaged picture. It heeds its size props and `style`, and nothing else. */
export function picture(row: PictureRow): IconComponent {
  return (props = {}) => {
    const area = areaOf(row, props);
    return (
      <Picture
        image={row.image}
        imageStyle={area}
        style={row.box ? [row.box(area), props.style] : props.style}
      />
    );
  };
}
