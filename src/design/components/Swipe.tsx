import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { clamp, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { TrashIcon } from '@/icons';
import { Text } from '../atoms/Text';
import { ignoreNextClick } from '../gestures/ignoreNextClick';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { spaces } from '../tokens/spaces';

const ACTION_WIDTH = 72;

export type SwipeHandle = { close(): void };

export type SwipeActionConfig = {
  title?: string;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The action slides in towards the left. */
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
  /** Gets null when the row goes away. */
  onChangeRef?: (row: SwipeHandle | null) => void;
};

/** A list row that slides aside to show "Delete" on the right and, if asked, an action on the left. */
export function Swipe({ children, hasLeftAction, onOpen, onChangeRef, ...actions }: Props) {
  const renderAction =
    (config: SwipeActionConfig) => (progress: SharedValue<number>, _: unknown, row: SwipeableMethods) => (
      <Action {...config} progress={progress} row={row} />
    );

  return (
    <Swipeable
      ref={onChangeRef}
      friction={2}
      rightThreshold={40}
      overshootLeft={false}
      overshootRight={false}
      onSwipeableWillOpen={() => {
        ignoreNextClick();
        onOpen?.();
      }}
      onSwipeableWillClose={ignoreNextClick}
      renderRightActions={renderAction({
        left: true,
        onPress: actions.onPressDelete,
        ...actions.rightActionConfig,
      })}
      renderLeftActions={
        hasLeftAction
          ? renderAction({ onPress: actions.onPressLeftAction, ...actions.leftActionConfig })
          : undefined
      }
    >
      {children}
    </Swipeable>
  );
}

type ActionProps = SwipeActionConfig & { progress: SharedValue<number>; row: SwipeHandle };

function Action({ title, icon, style = styles.delete, left, onPress, progress, row }: ActionProps) {
  const { t } = useTranslation();
  const start = left ? ACTION_WIDTH : -ACTION_WIDTH;
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: start * (1 - clamp(progress.get(), 0, 1)) }],
  }));

  const act = () => {
    row.close();
    onPress?.();
  };

  return (
    <Animated.View style={[styles.slot, slide]}>
      <Pressable role="button" onPress={act} style={[styles.surface, style]}>
        {icon ?? <TrashIcon color={colors.tds_global_color_white} />}
        <Text style={styles.title}>{title ?? t('global.delete')}</Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  slot: { width: ACTION_WIDTH },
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
