import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { AndroidUtilsModule } from '@/platform/windowMode';

/** How many components of focused screens use the hook. There are two if a product's sheet is open above a form. */
let users = 0;

/**
 * While the screen is focused, Android does not move the window up when the keyboard opens. Call this hook wherever a
 * `KeyboardAvoidingView` makes room for the keyboard. Otherwise Android moves its content up a second time, out of the screen,
 * until the customer types the first character.
 */
export function useAndroidWindowAdjust() {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (Platform.OS !== 'android' || !isFocused) return;
    users++;
    AndroidUtilsModule.setWindowAdjustResize();
    return () => {
      users--;
      if (users === 0) AndroidUtilsModule.setWindowAdjustPan();
    };
  }, [isFocused]);
}
