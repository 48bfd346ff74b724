import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { BackHandler, Platform } from 'react-native';
import {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { colors } from '@/design/tokens/colors';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { EXPANDABLE_MENU_WIDTH } from '../../metrics';

const VEIL = [colors.tds_global_opacity_0, colors.tds_global_color_black_50];

/** 0 while the menu is hidden, 1 while it is shown. */
type Progress = SharedValue<number>;

export function useExpandableCategoryMenuAnimatedStyles(animatedValue: Progress) {
  const animatedMenuContainerStyle = useAnimatedStyle(() => ({
    opacity: animatedValue.get() === 0 ? 0 : 1,
    transform: [{ translateX: (animatedValue.get() - 1) * EXPANDABLE_MENU_WIDTH }],
  }));
  const animatedWrapperStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(animatedValue.get(), [0, 1], VEIL),
  }));
  return { animatedMenuContainerStyle, animatedWrapperStyle };
}

export function useExpandableCategoryMenuShowAndHide(animatedValue: Progress) {
  /** Undefined until the menu is first opened. Until then, the menu is not rendered, so that its pictures are not loaded. */
  const [isOpen, setIsOpen] = useState<boolean>();
  function slide(opens: boolean) {
    animatedValue.set(withTiming(opens ? 1 : 0));
    setIsOpen(opens);
  }
  return { isOpen, showMenu: () => slide(true), hideMenu: () => slide(false) };
}

export function useExpandableCategoryMenuAnalytics() {
  const dispatch = useDispatch();
  return {
    trackOnPressShowMenuButton: () =>
      dispatch(trackEventAction({ name: AnalyticEvents.EXPANDABLE_CATEGORY_MENU_SHOW_BUTTON_CLICK })),
    trackOnPressHideMenuButton: () =>
      dispatch(trackEventAction({ name: AnalyticEvents.EXPANDABLE_CATEGORY_MENU_HIDE_BUTTON_CLICK })),
  };
}

export function useExpandableCategoryMenu() {
  const isFocused = useIsFocused();
  const progress = useSharedValue(0);
  const animatedStyles = useExpandableCategoryMenuAnimatedStyles(progress);
  const { isOpen, showMenu, hideMenu } = useExpandableCategoryMenuShowAndHide(progress);
  const { trackOnPressShowMenuButton, trackOnPressHideMenuButton } = useExpandableCategoryMenuAnalytics();

  function open() {
    trackOnPressShowMenuButton();
    showMenu();
  }

  function close() {
    trackOnPressHideMenuButton();
    hideMenu();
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

  return { isOpen, open, close, hideMenu, ...animatedStyles };
}
