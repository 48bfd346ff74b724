import { StyleSheet, View } from 'react-native';
import { colors } from '@/design/tokens/colors';

export const DividerWide = () => <View style={styles.band} />;

const styles = StyleSheet.create({
  band: { borderTopWidth: 8, borderColor: colors.tds_global_color_grey_10 },
});
