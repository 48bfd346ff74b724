import { StyleSheet, View, type ViewProps } from 'react-native';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';

export function UnderConstruction({ style }: Pick<ViewProps, 'style'>) {
  return (
    <View style={[styles.box, style]}>
      <Text style={styles.text}>Under Construction</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginBottom: spaces.tds_global_space_8,
    marginHorizontal: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  text: { paddingHorizontal: spaces.tds_global_space_8, paddingVertical: spaces.tds_global_space_4 },
});
