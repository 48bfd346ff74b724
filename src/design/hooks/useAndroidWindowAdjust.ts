import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { AndroidUtilsModule } from '@/platform/windowMode';

/** While the screen is focused, Android makes the window smaller when the keyboard opens, instead of moving it up. */
export function useAndroidWindowAdjust() {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (Platform.OS !== 'android') return;
    if (isFocused) AndroidUtilsModule.setWindowAdjustResize();
    else AndroidUtilsModule.setWindowAdjustPan();
    return () => AndroidUtilsModule.setWindowAdjustPan();
  }, [isFocused]);
}
