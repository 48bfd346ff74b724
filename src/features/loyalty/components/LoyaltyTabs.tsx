/*
 * Draws tabs of equal width and underlines the chosen one. The caller owns the choice: a press
 * only calls `onChoose`, and the underline moves once a new `chosen` is passed in.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { tabStyles } from '@/design/topTabs/tabStyles';

type Props<Value> = {
  /**
   * Each value must be unique, since it is the React key of its tab. The tabs share one row
   * without wrapping, so labels should be short.
   */
  options: readonly { value: Value; label: string }[];
  chosen: Value;
  onChoose: (value: Value) => void;
};

/** A tab bar. The screen itself renders the content of the chosen tab. */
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
          <Text style={value === chosen ? tabStyles.focusedLabel : tabStyles.label}>{label}</Text>
          {value === chosen && <View style={tabStyles.underline} />}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, height: spaces.tds_global_space_46, alignItems: 'center', justifyContent: 'center' },
});
