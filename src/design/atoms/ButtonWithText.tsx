import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { pressTarget } from '../accessibility';
import { fonts } from '../tokens/fonts';
import { Text } from './Text';

type Props = {
  label: string;
  onPress?: () => void;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  leftIconContainerStyle?: StyleProp<ViewStyle>;
  rightIconContainerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** The distance between the label and each icon. */
  spacing?: number;
};

export function ButtonWithText({
  label,
  onPress,
  leftIcon,
  rightIcon,
  leftIconContainerStyle,
  rightIconContainerStyle,
  labelStyle,
  spacing,
}: Props) {
  return (
    <Pressable
      role="button"
      {...pressTarget('btn_select_zipcode')}
      hitSlop={12}
      onPress={onPress}
      style={styles.row}
    >
      {leftIcon ? <View style={[{ marginRight: spacing }, leftIconContainerStyle]}>{leftIcon}</View> : null}
      <Text numberOfLines={1} style={[styles.label, labelStyle]}>
        {label}
      </Text>
      {rightIcon ? <View style={[{ marginLeft: spacing }, rightIconContainerStyle]}>{rightIcon}</View> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  // A long label is cut off, so that it does not push the icons out.
  label: { ...fonts.style.tds_ui_font_footnote_semi, lineHeight: 20, flexShrink: 1 },
});
