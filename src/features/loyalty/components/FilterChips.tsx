/*
 * Draws the options as chips that wrap onto further rows and behave as radio buttons for screen
 * readers. It keeps no state: a press reports the value through `onChoose`, and the look changes
 * only when the caller passes a new `chosen`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

type Props<Value> = {
  /**
   * Values must be unique, because they also serve as React keys.
   */
  options: readonly { value: Value; label: string }[];
  /**
   * Must be the value of one of the options, otherwise no chip is marked.
   */
  chosen: Value;
  /**
   * Also called when the chip that is already chosen is pressed.
   */
  onChoose: (value: Value) => void;
};

/** A row of filters. Exactly one of them is chosen. */
export function FilterChips<Value extends string>({ options, chosen, onChoose }: Props<Value>) {
  return (
    <View role="radiogroup" style={styles.row}>
      {options.map(({ value, label }) => (
        <Pressable
          key={value}
          role="radio"
          aria-checked={value === chosen}
          hitSlop={spaces.tds_global_space_4}
          onPress={() => onChoose(value)}
          style={[styles.chip, value === chosen && styles.chosenChip]}
        >
          <Text style={value === chosen ? styles.chosenLabel : styles.label}>{label.trim()}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_12,
  },
  chip: {
    height: spaces.tds_global_space_36,
    justifyContent: 'center',
    paddingHorizontal: spaces.tds_global_space_16,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_30,
    borderRadius: radius.tds_global_radius_18,
  },
  chosenChip: { borderColor: colors.tds_global_color_red, backgroundColor: colors.tds_global_color_red_10 },
  label: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_black },
  chosenLabel: { ...fonts.style.tds_ui_font_medium_semi, color: colors.tds_global_color_red },
});
