import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import type { Dispatch } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler, Platform } from 'react-native';
import { useDispatch } from 'react-redux';
import { setScreenshotPreventActive, setTabNavigationBarHidden } from '@/features/app/actions';
import { ScreenshotPreventType } from '@/features/app/types';
import type { NestedParams } from '../routes';
import type { AppNavigation } from '../types';

/** While the screen is focused, Android's back button goes back one screen and never closes the app. */
export function useAndroidBackHandler() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused || Platform.OS !== 'android') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      navigation.goBack();
      return true;
    });
    return () => subscription.remove();
  }, [isFocused, navigation]);
}

/** If `ask` is given, Android's back button calls `ask` instead of going back, and the back swipe on iOS is disabled. */
export function useQuestionBeforeBack(ask?: () => void) {
  const navigation = useNavigation<AppNavigation>();
  const isAsked = useIsFocused() && !!ask;
  const onBack = useEffectEvent(() => ask?.());

  useEffect(() => {
    if (!isAsked) return;
    navigation.setOptions({ gestureEnabled: false });
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack();
      return true;
    });
    return () => {
      subscription.remove();
      navigation.setOptions({ gestureEnabled: undefined });
    };
  }, [isAsked, navigation]);
}

/** Disables the back swipe that closes a nested stack, if the stack was opened at one of `screens`. */
export function usePreventGesturesInNestedStack(screens: readonly string[]) {
  const navigation = useNavigation<AppNavigation>();
  const openedAt = (useRoute().params as NestedParams | undefined)?.screen;
  const isLocked = openedAt !== undefined && screens.includes(openedAt);

  useEffect(() => {
    if (isLocked) navigation.setOptions({ gestureEnabled: false });
  }, [isLocked, navigation]);
}

// The last screen that blocked screenshots. Only this screen may allow screenshots again, and not an earlier screen that is
// removed later.
let guardedScreen: AppNavigation | undefined;

export function usePreventingScreenshots(dispatch: Dispatch, navigation: AppNavigation) {
  useEffect(() => {
    const prevent = () => {
      guardedScreen = navigation;
      dispatch(setScreenshotPreventActive(ScreenshotPreventType.enabled));
    };
    const allow = () => {
      if (guardedScreen === navigation) dispatch(setScreenshotPreventActive(ScreenshotPreventType.disabled));
    };
    // Does not wait for the "focus" event, because a lazy screen mounts after that event.
    if (navigation.isFocused()) prevent();
    const stops = [navigation.addListener('focus', prevent), navigation.addListener('blur', allow)];
    return () => {
      for (const stop of stops) stop();
      // Allows screenshots here too, because a removed screen gets no "blur" event.
      allow();
    };
  }, [dispatch, navigation]);
}

export function useHandleBottomBarVisibility({ hideBottomBar }: { hideBottomBar: boolean }) {
  const dispatch = useDispatch();
  const isHiding = useIsFocused() && hideBottomBar;

  useEffect(() => {
    if (!isHiding) return;
    dispatch(setTabNavigationBarHidden(true));
    return () => {
      dispatch(setTabNavigationBarHidden(false));
    };
  }, [dispatch, isHiding]);
}
