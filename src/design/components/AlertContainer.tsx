import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WarningIcon } from '@/icons';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';

type Props = { visible?: boolean; title: string; style?: StyleProp<ViewStyle>; iconColor?: string };

export function AlertContainer({ visible, title, style, iconColor }: Props) {
  if (!visible) return null;

  return (
    <View role="alert" style={[styles.strip, style]}>
      <WarningIcon width={24} height={18} color={iconColor || colors.tds_global_color_red} />
      <Text numberOfLines={2} style={styles.message}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    maxHeight: spaces.tds_global_space_54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_10,
    paddingVertical: spaces.tds_global_space_6,
    paddingLeft: spaces.tds_global_space_16,
    paddingRight: spaces.tds_global_space_10,
    marginTop: spaces.tds_global_space_12,
    marginBottom: spaces.tds_global_space_4,
    borderRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_red_5,
  },
  message: { ...fonts.style.tds_ui_font_footnote_regular, flex: 1 },
});
