import { type ReactNode, useEffect, useImperativeHandle, useState } from 'react';
import { Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { TrashIcon } from '@/icons';
import { useLanguage } from '@/localisation/locale';
import { translator } from '@/localisation/translator';
import { Text } from '../atoms/Text';
import { ignoreNextClick } from '../gestures/ignoreNextClick';
import { FLICK_REACH, SETTLE } from '../gestures/motion';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { spaces } from '../tokens/spaces';

const ACTION_WIDTH = 72;
/** The row moves at half the finger's speed. */
const FRICTION = 2;
const THRESHOLD = 40;

export type SwipeHandle = { close(): void };

export type SwipeActionConfig = {
  title?: string;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** If true, the action slides in towards the left, otherwise towards the right. */
  left?: boolean;
  onPress?: () => void;
};

type Props = {
  children: ReactNode;
  onPressDelete?: () => void;
  rightActionConfig?: SwipeActionConfig;
  hasLeftAction?: boolean;
  onPressLeftAction?: () => void;
  leftActionConfig?: SwipeActionConfig;
  onOpen?: () => void;
  /** Receives the row's handle, and null when the row unmounts. */
  onChangeRef?: (row: SwipeHandle | null) => void;
};

/** The row's position after a swipe: 0 is closed, 1 shows the left action and -1 shows "Delete". */
type Side = -1 | 0 | 1;

/**
 * A list row that the customer can swipe aside. A swipe shows "Delete" on the right or, with `hasLeftAction`, another action on
 * the left.
 */
export function Swipe({ children, hasLeftAction, onOpen, onChangeRef, ...actions }: Props) {
  const deletion = translator.t('global.delete', { lng: useLanguage() });
  const [side, setSide] = useState<Side>(0);
  // Most rows are never swiped, so the actions are mounted only at the first swipe.
  const [isUsed, setUsed] = useState(false);
  const offset = useSharedValue(0);
  const close = () => setSide(0);
  const farthest = hasLeftAction ? ACTION_WIDTH : 0;

  useImperativeHandle(onChangeRef, () => ({ close: () => setSide(0) }), []);
  useEffect(() => offset.set(withTiming(side * ACTION_WIDTH, SETTLE)), [side, offset]);

  const release = (next: Side) => {
    ignoreNextClick();
    setSide(next);
    if (next !== 0 && next !== side) onOpen?.();
  };

  const drag = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-15, 15])
    .onStart(() => scheduleOnRN(setUsed, true))
    .onUpdate(({ translationX }) =>
      offset.set(clamp(side * ACTION_WIDTH + translationX / FRICTION, -ACTION_WIDTH, farthest)),
    )
    .onEnd(({ translationX, velocityX }, completed) => {
      const reach = (translationX + velocityX * FLICK_REACH) / FRICTION;
      const step = completed && Math.abs(reach) >= THRESHOLD ? Math.sign(reach) : 0;
      const next = clamp(side + step, -1, Math.sign(farthest)) as Side;
      offset.set(withTiming(next * ACTION_WIDTH, SETTLE));
      scheduleOnRN(release, next);
    });

  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const shared = { offset, side, close };
  const onLeft = { title: deletion, onPress: actions.onPressLeftAction, ...actions.leftActionConfig };
  const onRight = { title: deletion, onPress: actions.onPressDelete, ...actions.rightActionConfig };

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View collapsable={false} style={styles.frame}>
        <Animated.View style={slide}>
          {children}
          {side !== 0 && <Pressable accessible={false} onPress={close} style={StyleSheet.absoluteFill} />}
        </Animated.View>
        {hasLeftAction && <SpokenAction {...onLeft} close={close} />}
        <SpokenAction {...onRight} close={close} />
        {isUsed && hasLeftAction && <Action {...onLeft} {...shared} shownAt={1} />}
        {isUsed && <Action left {...onRight} {...shared} shownAt={-1} />}
      </View>
    </GestureDetector>
  );
}

/**
 * A hidden button for screen readers on phones, whose users cannot swipe. The row itself cannot offer accessibility actions,
 * because it may contain other buttons.
 */
function SpokenAction({ title, onPress, close }: SwipeActionConfig & SwipeHandle) {
  if (Platform.OS === 'web') return null;
  const act = () => {
    close();
    onPress?.();
  };
  return (
    <Pressable
      role="button"
      aria-label={title}
      onPress={act}
      // Used by iOS. Without this handler, iOS would tap the middle of the button, and the tap would reach the row.
      onAccessibilityTap={act}
      style={[styles.slot, styles.spoken]}
    />
  );
}

type ActionProps = SwipeActionConfig &
  SwipeHandle & { offset: SharedValue<number>; side: Side; shownAt: Side };

function Action({
  title,
  icon,
  style = styles.delete,
  left,
  onPress,
  offset,
  side,
  shownAt,
  close,
}: ActionProps) {
  const start = left ? ACTION_WIDTH : -ACTION_WIDTH;
  const slide = useAnimatedStyle(() => {
    const progress = clamp((offset.get() * shownAt) / ACTION_WIDTH, 0, 1);
    return { transform: [{ translateX: start * (1 - progress) }] };
  });

  const act = () => {
    close();
    onPress?.();
  };

  return (
    <Animated.View style={[styles.slot, shownAt === 1 ? { left: 0 } : { right: 0 }, slide]}>
      <Pressable
        role="button"
        tabIndex={side === shownAt ? 0 : -1}
        onPress={act}
        style={[styles.surface, style]}
      >
        {icon ?? <TrashIcon color={colors.tds_global_color_white} />}
        <Text style={styles.title}>{title}</Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  slot: { position: 'absolute', top: 0, bottom: 0, width: ACTION_WIDTH },
  spoken: { right: 0, pointerEvents: 'none' },
  surface: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.tds_global_color_purple,
  },
  delete: { backgroundColor: colors.tds_global_color_red_100 },
  title: {
    ...fonts.style.tds_ui_font_footnote_semi,
    marginTop: spaces.tds_global_space_4,
    color: colors.tds_global_color_white,
    textAlign: 'center',
  },
});
