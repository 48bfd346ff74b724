import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { TProductPlaceholder } from '@/icons';
import { PRODUCT_IMAGE_PLACEHOLDER_ZIZ_SIZE } from '../../constants';

type Props = {
  uri?: string;
  height: number;
  /** Stands in for a product without a picture. */
  placeholder?: ReactNode;
};

/** A product's picture, which fills its parent's width. */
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
      // A recycled card must not show its former product while the new picture loads.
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
