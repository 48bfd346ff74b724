import { lazy, Suspense, useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { useAppStateChange } from '@/core/useAppStateChange';
import { selectAppIsSplashedClosed } from '@/features/app/selectors';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { hasDeviceLanguageChanged, rememberPromptClosed } from '../deviceLanguage';

const DetectLanguageModal = lazy(async () => ({
  default: (await import('./DetectLanguageModal')).DetectLanguageModal,
}));

/** Asks for the app's language when that of the device has changed. */
export function DetectLanguageModalContainer({ navigation }: { navigation: AppNavigation }) {
  const isSplashClosed = useAppSelector(selectAppIsSplashedClosed);
  const [open, setOpen] = useState(false);

  async function check(appState: string) {
    if (!isSplashClosed || appState !== 'active' || !(await hasDeviceLanguageChanged())) return;
    await rememberPromptClosed(false);
    setOpen(true);
  }

  const checkNow = useEffectEvent(() => check(AppState.currentState));
  useEffect(() => {
    if (isSplashClosed) checkNow();
  }, [isSplashClosed]);
  useAppStateChange(check);

  function handleLanguageClose() {
    navigation.reset({ index: 0, routes: [{ name: Routes.Shopping }] });
    setOpen(false);
    rememberPromptClosed(true);
  }

  return <Suspense>{open && <DetectLanguageModal open onClose={handleLanguageClose} />}</Suspense>;
}
