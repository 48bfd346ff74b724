import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { toggleDebugMenuAction } from '@/configuration/flags/actions';
import { pinFlags } from '@/configuration/flags/getFeatureToggle';
import type { Story } from '@/design/story';
import { colors } from '@/design/tokens/colors';
import { setSplashSreenClosedAction } from '@/features/app/actions';
import { splash } from '@/platform/splash';
import { StoryList } from './StoryList';
import { StoryPreview } from './StoryPreview';

/** Shows the component catalogue on the device instead of the app. A long press opens the debug menu. */
export function StorybookScreen() {
  const dispatch = useDispatch();
  const [shown, setShown] = useState<{ group: string; story: Story }>();

  // Hides the splash screen, because the app's own splash-screen provider is not mounted here.
  useEffect(() => {
    splash.hide();
    dispatch(setSplashSreenClosedAction(true));
    return () => pinFlags(undefined);
  }, [dispatch]);

  function show(choice: typeof shown) {
    pinFlags(choice && (choice.story.flags ?? []));
    setShown(choice);
  }

  return (
    <SafeAreaProvider>
      <Pressable
        testID="catalogue"
        accessible={false}
        style={styles.screen}
        onLongPress={() => dispatch(toggleDebugMenuAction())}
      >
        <SafeAreaView style={styles.screen}>
          {/* The list stays mounted, so that it keeps its open group and its scroll position. */}
          <View style={shown ? styles.hidden : styles.screen}>
            <StoryList onPick={(group, story) => show({ group, story })} />
          </View>
          {shown && <StoryPreview {...shown} onBack={() => show(undefined)} />}
        </SafeAreaView>
      </Pressable>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.tds_global_color_white },
  hidden: { display: 'none' },
});
