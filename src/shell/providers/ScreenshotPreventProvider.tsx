import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { DEBUG_MENU_ENABLED } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { PREVENT_SCREENSHOTS_FLAG } from '@/configuration/flags/flagKeys';
import { selectIsFlagOn } from '@/configuration/flags/selectors';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { useAppStateChange } from '@/core/useAppStateChange';
import { colors } from '@/design/tokens/colors';
import { ScreenshotPreventType } from '@/features/app/types';
import { PreventScreenshotModule } from '@/platform/screenCapture';
import { trackError } from '@/tracking/trackError';

const FADE_MS = 200;

const selectWish = (state: RootState) => state.app.screenshotPrevent;
const selectIsAllowed = (state: RootState) =>
  currentEnvConfig[DEBUG_MENU_ENABLED] !== 'true' || selectIsFlagOn(state, PREVENT_SCREENSHOTS_FLAG);

async function setCapture(operation: 'forbid' | 'allow') {
  if ((await PreventScreenshotModule?.[operation]()) === false)
    trackError(new Error(`Could not ${operation} screen capture`));
}

function CaptureBlock() {
  useEffect(() => {
    setCapture('forbid');
    return () => void setCapture('allow');
  }, []);
  return null;
}

/** Hides the app's content in the app switcher. */
function Cover({ shown }: { shown: boolean }) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isMounted, setMounted] = useState(false);
  if (shown && !isMounted) setMounted(true);

  useEffect(() => {
    if (!isMounted) return;
    const fade = Animated.timing(opacity, {
      toValue: shown ? 1 : 0,
      duration: FADE_MS,
      useNativeDriver: false,
    });
    fade.start(({ finished }) => finished && !shown && setMounted(false));
    return () => fade.stop();
  }, [isMounted, opacity, shown]);

  return isMounted ? <Animated.View testID="screenshot_cover" style={[styles.cover, { opacity }]} /> : null;
}

function Protection() {
  const wish = useAppSelector(selectWish);
  const isAllowed = useAppSelector(selectIsAllowed);
  const [isAway, setAway] = useState(false);
  useAppStateChange((state) => setAway(state === 'inactive' || state === 'background'));

  const isActive = wish !== ScreenshotPreventType.disabled && isAllowed;
  if (Platform.OS !== 'android') return <Cover shown={isActive && isAway} />;
  return (wish === ScreenshotPreventType.backgroundOnly ? isAway : isActive) ? <CaptureBlock /> : null;
}

/** Prevents screenshots while the current screen asks for that, because it shows personal or payment data. */
export function ScreenshotPreventProvider({ children }: PropsWithChildren) {
  return (
    <>
      <Protection />
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, zIndex: 9999, backgroundColor: colors.tds_global_color_white },
});
