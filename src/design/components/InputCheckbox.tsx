import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CheckBoxFilledIcon, CheckBoxOutlinedIcon, RadioFilledIcon, RadioOutlinedIcon } from '@/icons';
import { pressTarget } from '../accessibility';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';

export type InputCheckboxProps = {
  selected?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  radio?: boolean;
  selectedColor?: string;
  unselectedColor?: string;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  renderLabelComponent?: () => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Lets the caller identify the checkbox in a list. */
  value?: string | number;
  accessibilityIdForMultipleSelectCheckox?: boolean;
};

export function InputCheckbox(props: InputCheckboxProps) {
  const { selected = false, onPress, disabled, radio, label, labelStyle, renderLabelComponent } = props;

  return (
    <Pressable
      role={radio ? 'radio' : 'checkbox'}
      aria-checked={selected}
      {...pressTarget(props.accessibilityIdForMultipleSelectCheckox ? 'checkbox' : '')}
      // Enlarges the touch area only if there is no label. With a label, the checkbox is large enough, and a larger area could
      // overlap the next checkbox.
      hitSlop={label || renderLabelComponent ? undefined : spaces.tds_global_space_10}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, props.containerStyle]}
    >
      <Mark {...props} />
      {renderLabelComponent ? (
        renderLabelComponent()
      ) : label ? (
        <Text style={[styles.label, labelStyle]}>{label}</Text>
      ) : null}
    </Pressable>
  );
}

function Mark({ selected, disabled, radio, selectedColor, unselectedColor }: InputCheckboxProps) {
  const color = selected
    ? selectedColor || colors.tds_global_color_red
    : unselectedColor || colors.tds_global_color_black;
  if (radio) return selected ? <RadioFilledIcon color={color} /> : <RadioOutlinedIcon color={color} />;

  return (
    <View style={[styles.frame, selected && styles.ticked]}>
      {selected ? (
        <CheckBoxFilledIcon color={color} />
      ) : (
        <CheckBoxOutlinedIcon color={disabled ? colors.tds_global_color_grey_20 : color} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  frame: { borderRadius: radius.tds_global_radius_4, overflow: 'hidden' },
  ticked: { backgroundColor: colors.tds_global_color_red },
  label: { ...fonts.style.tds_ui_font_body_regular, flexShrink: 1, marginLeft: spaces.tds_global_space_16 },
});
