import { StyleSheet, View } from 'react-native';
import {
  CommonSkeletonPlaceholder,
  type SkeletonLayoutItem,
} from '@/design/molecules/CommonSkeletonPlaceholder';
import { sharedStyles } from '@/design/sharedStyles';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { LIST_ROW_HEIGHT } from './rows';

const ROUND = { borderRadius: radius.tds_global_radius_24 };
const NAME = [{ key: 'name', width: 160, height: 25 }];
const ITEM: SkeletonLayoutItem[] = [
  { key: 'product', width: '50%', height: '100%' },
  { key: 'stepper', width: 104, height: 32, ...ROUND },
];
const BUTTON = [{ key: 'button', height: 40, marginTop: 80, ...ROUND }];

export const FavoriteListItemSkeletonLoader = () => (
  <CommonSkeletonPlaceholder layout={NAME} containerStyle={[styles.row, styles.inset, styles.list]} />
);

export const FavoriteListDetailsSkeletonLoader = ({ count = 4 }: { count?: number }) => (
  <View style={styles.inset}>
    {[...Array(count).keys()].map((row) => (
      <CommonSkeletonPlaceholder key={row} layout={ITEM} containerStyle={[styles.row, styles.item]} />
    ))}
    <CommonSkeletonPlaceholder layout={BUTTON} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    ...sharedStyles.divider,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  inset: { paddingHorizontal: spaces.tds_global_space_16 },
  list: { height: LIST_ROW_HEIGHT, marginBottom: spaces.tds_global_space_4 },
  item: { height: 103, paddingVertical: spaces.tds_global_space_24 },
});
