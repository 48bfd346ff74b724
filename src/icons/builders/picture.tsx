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
  /** Returns the image's width and height for a given `size`. Default: a square. */
  area?: (size: number) => Area;
};

type PictureRow = (Sized | Area) & {
  image: ImageKey;
  /** Returns the style of a view around the image. The caller's `style` overrides it. */
  box?: (area: Area) => ViewStyle;
};

function areaOf(row: Sized | Area, { size, width, height }: IconProps): Area {
  if ('size' in row) return (row.area ?? square)(Number(size ?? row.size));
  return { width: Number(width ?? row.width), height: Number(height ?? row.height) };
}

/** Creates an icon from an image file. The icon supports only `size`, `width`, `height` and `style`. */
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
