import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

type Props<Value> = {
  options: readonly { value: Value; label: string }[];
  chosen: Value;
  onChoose: (value: Value) => void;
};

/** The tabs of a screen that mounts only the chosen one. */
export function LoyaltyTabs<Value extends string>({ options, chosen, onChoose }: Props<Value>) {
  return (
    <View role="tablist" style={[styles.tabs, sharedStyles.divider]}>
      {options.map(({ value, label }) => (
        <Pressable
          key={value}
          role="tab"
          aria-selected={value === chosen}
          onPress={() => onChoose(value)}
          style={styles.tab}
        >
          <Text style={value === chosen ? styles.chosenTitle : fonts.style.tds_ui_font_body_regular}>
            {label}
          </Text>
          {value === chosen && <View style={styles.underline} />}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, height: spaces.tds_global_space_46, alignItems: 'center', justifyContent: 'center' },
  chosenTitle: { ...fonts.style.tds_ui_font_body_semi, color: colors.tds_global_color_red },
  underline: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 4,
    borderRadius: radius.tds_global_radius_2,
    backgroundColor: colors.tds_global_color_red,
  },
});
