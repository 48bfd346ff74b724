/*
 * Lists the component groups as an accordion and hands a picked story, with the name of its group,
 * to the caller. Stories are requested from `storiesOf` and rendered only for the open group, so
 * closed groups cost one row each. What happens after a pick is up to the owner of `onPick`.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import type { Story } from '@/design/story';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ChevronDownIcon, ChevronRightSmIcon } from '@/icons';
import { componentNames, storiesOf } from '../gallery/storyGroups';

export function StoryList({ onPick }: { onPick: (group: string, story: Story) => void }) {
  // Holds one group name instead of a flag for each group, so that at most one group is open.
  // `undefined` means that all are closed.
  const [openGroup, setOpenGroup] = useState<string>();

  return (
    <>
      <View style={[styles.header, sharedStyles.divider]}>
        <Text role="heading" style={fonts.style.tds_ui_font_heading_h2_semi}>
          Components
        </Text>
        <Text style={styles.hint}>Press and hold here for the debug menu</Text>
      </View>
      <ScrollView>
        {componentNames.map((group) => {
          // Also decides the next tap: while group `A` is open, a tap on `A` closes it, and a tap
          // on `B` opens `B` and closes `A`.
          const isOpen = group === openGroup;
          return (
            <View key={group} style={sharedStyles.divider}>
              <Pressable
                role="button"
                aria-expanded={isOpen}
                style={rowLook}
                onPress={() => setOpenGroup(isOpen ? undefined : group)}
              >
                <Text style={fonts.style.tds_ui_font_body_semi}>{group}</Text>
                {isOpen ? <ChevronDownIcon /> : <ChevronRightSmIcon />}
              </Pressable>
              {isOpen &&
                storiesOf(group).map((story) => (
                  <Pressable
                    key={story.name}
                    role="button"
                    style={rowLook}
                    onPress={() => onPick(group, story)}
                  >
                    <Text style={styles.story}>{story.name}</Text>
                  </Pressable>
                ))}
            </View>
          );
        })}
      </ScrollView>
    </>
  );
}

/**
 * Without a press, the second entry is `false`, which React Native skips in a style array.
 */
const rowLook = ({ pressed }: { pressed: boolean }) => [styles.row, pressed && sharedStyles.pressedContainer];

/**
 * `minHeight` lets a row grow, and `flex: 1` on a story's name makes a long name wrap inside its
 * row.
 */
const styles = StyleSheet.create({
  header: { padding: spaces.tds_global_space_16 },
  hint: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spaces.tds_global_space_16,
  },
  story: { ...fonts.style.tds_ui_font_body_regular, flex: 1, marginLeft: spaces.tds_global_space_16 },
});
