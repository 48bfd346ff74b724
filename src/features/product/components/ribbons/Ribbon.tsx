import { type ComponentType, memo, type ReactNode } from 'react';
import { type ImageRequireSource, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { optionalAccessibility } from '@/design/accessibility';
import { ResizedImage } from '@/design/atoms/ResizedImage';

type Props = {
  /** Rendered instead of a picture. */
  component?: ComponentType;
  imageUrl?: string;
  imageSource?: ImageRequireSource;
  imageWidth?: number;
  imageHeight?: number;
  accessibilityId?: string;
  style?: StyleProp<ViewStyle>;
};

/** A picture or another component on a product card. `memo` skips the render if a recycled card gets the same ribbon again. */
export const Ribbon = memo(function Ribbon({
  component: Content,
  imageUrl,
  imageSource,
  imageWidth,
  imageHeight,
  accessibilityId,
  style,
}: Props) {
  const source = imageUrl ? { uri: imageUrl } : imageSource;
  const size = { width: imageWidth, height: imageHeight };
  const picture = <ResizedImage source={source} alt="" resizeMode="contain" {...size} style={size} />;

  return (
    <View {...optionalAccessibility(accessibilityId)} style={style}>
      {Content ? <Content /> : picture}
    </View>
  );
});

type ListProps = { items: readonly ReactNode[] };

export const RibbonListRow = ({ items }: ListProps) => <View style={styles.row}>{items}</View>;

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
