import { StyleSheet, type ViewProps } from 'react-native';
import Animated, { FadeInUp, FadeOutUp, FadingTransition } from 'react-native-reanimated';
import { spaces } from '../tokens/spaces';

const DURATION = 100;

/** The content of an open `Accordion` or `Expandable`. */
export function DisclosedContent({ style, children }: Pick<ViewProps, 'style' | 'children'>) {
  return (
    <Animated.View
      entering={FadeInUp.duration(DURATION)}
      exiting={FadeOutUp.duration(DURATION)}
      layout={FadingTransition.duration(DURATION)}
      style={[styles.content, style]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  content: {
    zIndex: 1000,
    overflow: 'hidden',
    marginTop: spaces.tds_global_space_8,
    flexDirection: 'row',
    flexWrap: 'wrap',
  },
});
