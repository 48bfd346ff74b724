import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { AndroidUtilsModule } from '@/platform/windowMode';

/** While the screen is focused, Android shrinks the window for the keyboard instead of shifting it. */
export function useAndroidWindowAdjust() {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (Platform.OS !== 'android') return;
    if (isFocused) AndroidUtilsModule.setWindowAdjustResize();
    else AndroidUtilsModule.setWindowAdjustPan();
    return () => AndroidUtilsModule.setWindowAdjustPan();
  }, [isFocused]);
}
