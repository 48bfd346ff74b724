import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { TProductPlaceholder } from '@/icons';
import { PRODUCT_IMAGE_PLACEHOLDER_ZIZ_SIZE } from '../../constants';

type Props = {
  uri?: string;
  height: number;
  /** Shown if the product has no picture. */
  placeholder?: ReactNode;
};

/** A product's picture, as wide as its parent. */
export function CardPicture({ uri, height, placeholder }: Props) {
  if (!uri)
    return (
      <View style={[styles.frame, { height }]}>
        {placeholder ?? <TProductPlaceholder size={PRODUCT_IMAGE_PLACEHOLDER_ZIZ_SIZE} />}
      </View>
    );
  return (
    <ResizedImage
      source={{ uri }}
      // Without this key, a recycled card would show the previous product's picture until the new picture has loaded.
      recyclingKey={uri}
      alt=""
      height={height}
      hasBone
      priority="low"
      resizeMode="contain"
      style={[styles.wide, { height }]}
    />
  );
}

const styles = StyleSheet.create({
  wide: { width: '100%' },
  frame: { width: '100%', alignItems: 'center', justifyContent: 'center' },
});
