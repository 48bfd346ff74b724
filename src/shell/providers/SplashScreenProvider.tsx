import { type PropsWithChildren, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { getRemoteValue } from '@/configuration/remoteConfig';
import { APP_ONESIGNAL_HIDDEN_SPLASH_TIME } from '@/configuration/remoteConfigKeys';
import { useAppSelector } from '@/core/storeHooks';
import { setSplashSreenClosedAction } from '@/features/app/actions';
import { splash } from '@/platform/splash';

export function SplashScreenProvider({ children }: PropsWithChildren) {
  const dispatch = useDispatch();
  // Uses a selector, so that the value is read again when the remote configuration arrives.
  const delay = useAppSelector(() => getRemoteValue(APP_ONESIGNAL_HIDDEN_SPLASH_TIME).asNumber());

  useEffect(() => {
    const timer = setTimeout(async () => {
      await splash.hide();
      dispatch(setSplashSreenClosedAction(true));
    }, delay);
    return () => clearTimeout(timer);
  }, [delay, dispatch]);

  return children;
}
