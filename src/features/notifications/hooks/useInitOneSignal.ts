import { useEffect } from 'react';
import { ONE_SIGNAL_APPID } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { push } from '@/platform/push';

export function useInitOneSignal() {
  useEffect(() => {
    push.initialize(currentEnvConfig[ONE_SIGNAL_APPID]);
    push.addTrigger('pageView', 'homePage');
  }, []);
}
