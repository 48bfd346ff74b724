import { StyleSheet, View } from 'react-native';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

const USUAL_SECTION_HEIGHT = 400;

/** Stands for a section whose code is on its way. Without its height the page would draw all its rows at once. */
export const SectionPlaceholder = () => (
  <View aria-busy style={styles.section}>
    <View style={styles.title} />
    <View style={styles.content} />
  </View>
);

const bone = { borderRadius: radius.tds_global_radius_8, backgroundColor: colors.tds_global_color_grey_20 };

const styles = StyleSheet.create({
  section: {
    height: USUAL_SECTION_HEIGHT,
    gap: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  title: { ...bone, width: '35%', height: 20 },
  content: { ...bone, flex: 1 },
});
