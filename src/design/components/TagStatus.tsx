import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { uncoveredPaddingsRefactorFlag } from '@/configuration/flags/uncoveredPaddings';
import { ownValue } from '@/core/ownValue';
import { accessibility } from '../accessibility';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';

export const TagStatusType = {
  PROCESSING: 'processing',
  COMPLETED: 'completed',
  INPROGRESS: 'inProgress',
} as const;
export type TagStatusType = (typeof TagStatusType)[keyof typeof TagStatusType];

const LOOKS = {
  completed: { background: colors.tds_global_color_green_20, text: colors.tds_global_color_green_100 },
  processing: { background: colors.tds_global_color_grey_20, text: colors.tds_global_color_black },
  inProgress: { background: colors.tds_global_color_yellow_30, text: colors.tds_global_color_yellow_50 },
};

type Props = {
  label: string;
  type?: TagStatusType;
  accessibilityId?: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

export function TagStatus({
  label,
  type = 'completed',
  accessibilityId = '',
  textStyle,
  containerStyle,
}: Props) {
  const look = ownValue(LOOKS, type);
  const id = `${accessibilityId}_tag_status_${type}`;
  const paddingVertical = uncoveredPaddingsRefactorFlag() ? spaces.tds_global_space_2 : 1;

  return (
    <View
      {...accessibility(id)}
      style={[styles.tag, { paddingVertical, backgroundColor: look?.background }, containerStyle]}
    >
      <Text
        {...accessibility(`${id}_label`)}
        style={[fonts.style.tds_ui_font_caption_regular, look && { color: look.text }, textStyle]}
      >
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    marginTop: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_4,
  },
});
