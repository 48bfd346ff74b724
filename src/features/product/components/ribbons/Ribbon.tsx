import type { ComponentType, ReactNode } from 'react';
import { type ImageRequireSource, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { optionalAccessibility } from '@/design/accessibility';
import { Image } from '@/design/atoms/Image';

type Props = {
  /** Drawn in place of a picture. */
  component?: ComponentType;
  imageUrl?: string;
  imageSource?: ImageRequireSource;
  imageWidth?: number;
  imageHeight?: number;
  accessibilityId?: string;
  style?: StyleProp<ViewStyle>;
};

export function Ribbon({
  component: Content,
  imageUrl,
  imageSource,
  imageWidth,
  imageHeight,
  accessibilityId,
  style,
}: Props) {
  const source = imageUrl ? { uri: imageUrl } : imageSource;
  const picture = source ? (
    <Image
      source={source}
      alt=""
      cachePolicy="memory-disk"
      contentFit="contain"
      style={{ width: imageWidth, height: imageHeight }}
    />
  ) : null;

  return (
    <View {...optionalAccessibility(accessibilityId)} style={style}>
      {Content ? <Content /> : picture}
    </View>
  );
}

type ListProps = { items: readonly ReactNode[] };

export const RibbonListRow = ({ items }: ListProps) => <View style={styles.row}>{items}</View>;

export const RibbonListColumn = ({ items }: ListProps) => <View>{items}</View>;

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
