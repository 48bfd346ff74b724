import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { IS_NARROW_SCREEN } from '@/configuration/constants/layout';
import { Text } from '@/design/atoms/Text';
import { splitPackSize } from '@/features/product/productUtils/packSize';
import { texts } from './textStyles';

/**
 * The maximum number of lines for the name. Narrow screens need three: next to a counter in kilograms, two lines show little
 * more than the brand.
 */
const MOST_LINES = IS_NARROW_SCREEN ? 3 : 2;

type Props = Omit<ComponentProps<typeof Text>, 'children'> & { title?: string };

/**
 * A product's title for a narrow row. If the title is too long, the name is cut off, but not the pack size, because it
 * distinguishes similar products.
 */
export function ProductTitle({ title, ...props }: Props) {
  const [name, pack] = splitPackSize(title);
  return (
    <View style={styles.title}>
      <Text {...props} numberOfLines={MOST_LINES} style={texts.medium}>
        {name}{' '}
      </Text>
      {!!pack && <Text style={texts.smallSemi}>{pack}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
});
