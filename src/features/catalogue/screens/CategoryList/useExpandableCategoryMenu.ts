import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { BackHandler, Platform } from 'react-native';
import { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { colors } from '@/design/tokens/colors';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { EXPANDABLE_MENU_WIDTH } from '../../metrics';

const VEIL = [colors.tds_global_opacity_0, colors.tds_global_color_black_50];

export function useExpandableCategoryMenu() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const progress = useSharedValue(0);
  /** Absent until the menu is first opened, so that its pictures are not fetched before. */
  const [isOpen, setIsOpen] = useState<boolean>();

  const animatedMenuContainerStyle = useAnimatedStyle(() => ({
    opacity: progress.get() === 0 ? 0 : 1,
    transform: [{ translateX: (progress.get() - 1) * EXPANDABLE_MENU_WIDTH }],
  }));
  const animatedWrapperStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], VEIL),
  }));

  function slide(opens: boolean) {
    progress.set(withTiming(opens ? 1 : 0));
    setIsOpen(opens);
  }

  function open() {
    dispatch(trackEventAction({ name: AnalyticEvents.EXPANDABLE_CATEGORY_MENU_SHOW_BUTTON_CLICK }));
    slide(true);
  }

  function close() {
    dispatch(trackEventAction({ name: AnalyticEvents.EXPANDABLE_CATEGORY_MENU_HIDE_BUTTON_CLICK }));
    slide(false);
  }

  const onBackPress = useEffectEvent(() => {
    close();
    return !!isOpen;
  });
  useEffect(() => {
    if (!isFocused || Platform.OS !== 'android') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => onBackPress());
    return () => subscription.remove();
  }, [isFocused]);

  return {
    isOpen,
    open,
    close,
    hideMenu: () => slide(false),
    animatedMenuContainerStyle,
    animatedWrapperStyle,
  };
}
