// Unused, because all screens of the app are finished.
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

/**
 * The text is fixed English and does not go through the translations. `style` comes after the
 * box's own style, so it can replace the margins or the background.
 */
export function UnderConstruction({ style }: Pick<ViewProps, 'style'>) {
  return (
    <View style={[styles.box, style]}>
      <Text style={styles.text}>Under Construction</Text>
    </View>
  );
}

/**
 * There is no top margin, so the space above is up to the parent.
 */
const styles = StyleSheet.create({
  box: {
    marginBottom: spaces.tds_global_space_8,
    marginHorizontal: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  text: { paddingHorizontal: spaces.tds_global_space_8, paddingVertical: spaces.tds_global_space_4 },
});
