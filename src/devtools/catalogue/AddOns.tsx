/*
 * Lets the viewer of a story change the app's language and see which feature flags the story
 * names. The switch keeps no state: a toggle calls `showLanguage`, and the position follows what
 * `useLanguage` returns.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Switcher } from '@/design/components/Switcher';
import { sharedStyles } from '@/design/sharedStyles';
import type { Story } from '@/design/story';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { showLanguage } from '@/localisation/translator';

/** A panel with a switch for the language and a list of the story's feature flags. */
export function AddOns({ story }: { story: Story }) {
  // Any language other than Thai shows the switch as off. Turning it on asks for `LOCALE.TH`,
  // turning it off for `LOCALE.EN`.
  const isThai = useLanguage() === LOCALE.TH;
  // A story without flags, or with an empty list, shows `none`. The flags `a` and `b` show as `a,
  // b`.
  return (
    <View testID="add_ons" style={[styles.panel, sharedStyles.divider]}>
      <View style={styles.row}>
        <Text style={fonts.style.tds_ui_font_body_semi}>Thai</Text>
        <Switcher
          label="Thai"
          isChecked={isThai}
          onToggle={(toThai) => showLanguage(toThai ? LOCALE.TH : LOCALE.EN)}
        />
      </View>
      <Text
        style={fonts.style.tds_ui_font_footnote_regular}
      >{`Flags on: ${story.flags?.join(', ') || 'none'}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: spaces.tds_global_space_8, padding: spaces.tds_global_space_16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
