// Unused. Instead, the app uses `Accordion` for long texts.
import { type ReactNode, useState } from 'react';
import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { Text } from '@/design/atoms/Text';
import { EXPAND_BUTTON_ICON_SIZE } from '@/design/components/Accordion';
import { DisclosedContent } from '@/design/components/DisclosedContent';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { MinusIcon, PlusIcon } from '@/icons';

/**
 * Every field but the title is optional, and with nothing else given the header row still shows a
 * working button.
 */
type Props = {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Shown while the content is hidden. Undefined and null both select the plus icon, because the
   * fallback uses `??`; `false` is kept and leaves the button without an icon.
   */
  compressedIcon?: ReactNode;
  expandedIcon?: ReactNode;
};

/**
 * The open state lives in here, so a parent can neither open it nor read whether it is open. It
 * starts closed, and closing it removes the children from the tree, so any state held inside them
 * is lost.
 */
export function Expandable({
  title,
  titleStyle,
  children,
  containerStyle,
  compressedIcon,
  expandedIcon,
}: Props) {
  const [expanded, setExpanded] = useState(false);
  // Turns the animation off in the browser, where it would stretch the text.
  const layout = Platform.OS === 'web' ? undefined : LinearTransition.duration(80);

  // Only the icon button reacts to presses, not the title beside it. The button has no text of its
  // own, so `title` also serves as its spoken label.
  return (
    <Animated.View layout={layout} style={[styles.container, containerStyle]}>
      <View style={styles.header}>
        <Text style={[styles.title, titleStyle]}>{title}</Text>
        <Pressable
          role="button"
          aria-label={title}
          aria-expanded={expanded}
          hitSlop={16}
          onPress={() => setExpanded(!expanded)}
          style={styles.toggle}
        >
          {expanded
            ? (expandedIcon ?? <MinusIcon size={EXPAND_BUTTON_ICON_SIZE} />)
            : (compressedIcon ?? <PlusIcon size={EXPAND_BUTTON_ICON_SIZE} />)}
        </Pressable>
      </View>
      {expanded && <DisclosedContent>{children}</DisclosedContent>}
    </Animated.View>
  );
}

/**
 * The title takes 90% of the row, so a long one wraps before it reaches the button.
 */
const styles = StyleSheet.create({
  container: { width: '100%' },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { ...fonts.style.tds_ui_font_heading_h3_semi, width: '90%' },
  toggle: {
    top: spaces.tds_global_space_2,
    justifyContent: 'center',
    paddingHorizontal: spaces.tds_global_space_4,
  },
});
