/*
 * Renders one story below a header with a way back and a switch for the add-ons panel. The story
 * runs inside `StoryHost` with a store of its own, separate from the one that `StoryList` or the
 * debug menu use.
 */
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { sharedStyles } from '@/design/sharedStyles';
import { onLeaveStory, type Story } from '@/design/story';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ChevronLeftIcon } from '@/icons';
import { useLanguage } from '@/localisation/locale';
import { createStoryStore, Stage, StoryHost } from '../gallery/StoryHost';
import { AddOns } from './AddOns';

type Props = { group: string; story: Story; onBack: () => void };

export function StoryPreview({ group, story, onBack }: Props) {
  // Passes the function without calling it, so that later renders keep the first store.
  // `StorybookScreen` unmounts the preview on the way back, so the next story starts with a new
  // store.
  const [store] = useState(createStoryStore);
  const [showsAddOns, setShowsAddOns] = useState(false);
  // What `onLeaveStory` returns becomes the cleanup of the effect. A caller that passes a new
  // `onBack` function causes a cleanup and a new registration.
  useEffect(() => onLeaveStory(onBack), [onBack]);
  // Remounts the story when the language changes, because stories choose their sample texts only when they mount.
  const stage = <Stage key={useLanguage()} story={story} />;

  // A full-screen story is not put into a `ScrollView`, where `flex: 1` would not give it the
  // height of the screen.
  return (
    <>
      <View style={[styles.header, sharedStyles.divider]}>
        <IconButton aria-label="Back" icon={<ChevronLeftIcon />} onPress={onBack} />
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {`${group}: ${story.name}`}
        </Text>
        <Pressable
          role="button"
          aria-expanded={showsAddOns}
          hitSlop={12}
          onPress={() => setShowsAddOns(!showsAddOns)}
        >
          <Text style={fonts.style.tds_ui_font_footnote_semi}>Add-ons</Text>
        </Pressable>
      </View>
      {showsAddOns && <AddOns story={story} />}
      <StoryHost store={store}>{story.fullScreen ? stage : <ScrollView>{stage}</ScrollView>}</StoryHost>
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_12,
  },
  title: { ...fonts.style.tds_ui_font_body_semi, flex: 1 },
});
