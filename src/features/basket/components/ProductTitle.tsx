import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { IS_NARROW_SCREEN } from '@/configuration/constants/layout';
import { Text } from '@/design/atoms/Text';
import { splitPackSize } from '@/features/product/productUtils/packSize';
import { texts } from './textStyles';

/** Beside a counter of kilograms two lines of a narrow screen hold little more than the brand. */
const MOST_LINES = IS_NARROW_SCREEN ? 3 : 2;

type Props = Omit<ComponentProps<typeof Text>, 'children'> & { title?: string };

/** In a narrow row. The pack size ends the title and tells products apart, so it has its own place and is never cut off. */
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
