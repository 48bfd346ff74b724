/*
 * Renders a list of options of which the one equal to `selectedValue` is marked. It keeps no
 * selection of its own: a press only reports the value, and the mark moves when the parent passes
 * that value back.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';
import { InputCheckbox } from './InputCheckbox';

/**
 * Values also serve as React keys, so they must be unique within `options`. A null or omitted
 * `selectedValue` leaves every option unmarked.
 */
type Props<Value> = {
  options: readonly { value: Value; label: string }[];
  selectedValue?: Value | null;
  onChange: (value: Value) => void;
};

export function RadioGroup<Value extends string | number>({
  options,
  selectedValue,
  onChange,
}: Props<Value>) {
  return (
    <View role="radiogroup">
      {options.map(({ value, label }) => {
        // The comparison is strict, so the number 1 does not select an option whose value is '1'.
        const selected = value === selectedValue;
        return (
          <Pressable
            key={value}
            role="radio"
            aria-checked={selected}
            onPress={() => onChange(value)}
            style={({ pressed }) => [styles.option, selected && styles.selected, pressed && styles.pressed]}
          >
            <View aria-hidden style={styles.mark}>
              <InputCheckbox radio disabled selected={selected} />
            </View>
            <Text style={styles.label}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * `mark` lets touches through, so a press on the radio mark reaches the row around it.
 */
const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    padding: spaces.tds_global_space_10,
    marginBottom: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_8,
  },
  selected: { backgroundColor: colors.tds_global_color_grey_20 },
  pressed: { opacity: 0.5 },
  mark: { pointerEvents: 'none' },
  label: { ...fonts.style.tds_ui_font_body_regular, flex: 1, marginLeft: spaces.tds_global_space_8 },
});
