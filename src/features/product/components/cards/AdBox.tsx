import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

export const AdBox = () => (
  <View style={styles.box}>
    <Text style={styles.text}>Ad</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    // Keeps the label away from the picture's round corner.
    top: spaces.tds_global_space_6,
    left: spaces.tds_global_space_6,
    zIndex: 2,
    paddingHorizontal: spaces.tds_global_space_2,
    borderRadius: radius.tds_global_radius_2,
    backgroundColor: colors.tds_global_color_grey_20,
  },
  text: { fontSize: 8, lineHeight: 11, color: colors.tds_global_color_grey_50 },
});
