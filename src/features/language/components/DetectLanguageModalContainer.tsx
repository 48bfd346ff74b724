import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { lazyPart } from '@/core/lazyPart';
import { useAppSelector } from '@/core/storeHooks';
import { useAppStateChange } from '@/core/useAppStateChange';
import { selectAppIsSplashedClosed } from '@/features/app/selectors';
import { navigate, tabInFront } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { hasDeviceLanguageChanged, rememberPromptClosed } from '../deviceLanguage';

const DetectLanguageModal = lazyPart(async () => (await import('./DetectLanguageModal')).DetectLanguageModal);

type Props = {
  /** Sheets that open by themselves. They wait for the prompt: iOS presents only one at a time. */
  children?: ReactNode;
};

/** Asks for the app's language when that of the device has changed. */
export function DetectLanguageModalContainer({ children }: Props) {
  const isSplashClosed = useAppSelector(selectAppIsSplashedClosed);
  const [open, setOpen] = useState(false);
  const [isChecked, setChecked] = useState(false);

  async function check(appState: string) {
    if (!isSplashClosed) return;
    if (appState === 'active' && (await hasDeviceLanguageChanged())) {
      await rememberPromptClosed(false);
      setOpen(true);
    }
    setChecked(true);
  }

  const checkNow = useEffectEvent(() => check(AppState.currentState));
  useEffect(() => {
    if (isSplashClosed) checkNow();
  }, [isSplashClosed]);
  useAppStateChange(check);

  function handleLanguageClose() {
    setOpen(false);
    // A page above the tabs may hold something typed.
    if (tabInFront()) navigate(Routes.Shopping, { screen: Routes.HomePage });
    rememberPromptClosed(true);
  }

  if (!open) return isChecked ? children : null;
  return <DetectLanguageModal open onClose={handleLanguageClose} />;
}
