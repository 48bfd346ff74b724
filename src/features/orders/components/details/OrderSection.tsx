import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { ChevronRightSmIcon } from '@/icons';

type Props = PropsWithChildren<{
  withChevron?: boolean;
  /** Removes the space at the top, because the block above already has space at its bottom. */
  flush?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

export function OrderSection({ withChevron, flush, style, children }: Props) {
  return (
    <View style={[styles.section, flush && styles.flush, style]}>
      <View style={styles.content}>{children}</View>
      {withChevron && <ChevronRightSmIcon />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    ...sharedStyles.divider,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_16,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_20,
  },
  flush: { paddingTop: 0, paddingBottom: spaces.tds_global_space_16 },
  content: { flex: 1, gap: spaces.tds_global_space_16 },
});
