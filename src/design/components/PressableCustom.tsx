/*
 * Wraps React Native's `Pressable` so that the press feedback is a view laid over the children,
 * not a change to the surface's own style.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { sharedStyles } from '../sharedStyles';
import { colors } from '../tokens/colors';

/**
 * `style` and `children` are narrowed to plain values, because the component passes its own
 * function as `Pressable`'s children.
 */
export type PressableCustomProps = Omit<PressableProps, 'style' | 'children'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A white surface that turns grey while it is pressed. */
export function PressableCustom({ children, style, ...pressable }: PressableCustomProps) {
  return (
    <Pressable {...pressable} style={[styles.surface, style]}>
      {({ pressed }) => (
        <>
          {children}
          {pressed && <View style={[sharedStyles.pressedCategory, styles.veil]} />}
        </>
      )}
    </Pressable>
  );
}

/**
 * The veil takes no touches itself, and `overflow: 'hidden'` cuts it off at any rounded corners
 * that the caller's `style` adds.
 */
const styles = StyleSheet.create({
  surface: { backgroundColor: colors.tds_global_color_white, overflow: 'hidden' },
  veil: { pointerEvents: 'none' },
});
