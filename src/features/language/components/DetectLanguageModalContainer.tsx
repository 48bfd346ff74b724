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
  /**
   * Sheets that open automatically. They are not rendered while the language prompt is open, because iOS can show only one
   * modal at a time.
   */
  children?: ReactNode;
};

/** If the device's language has changed, asks the customer which language the app should use. */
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
    // Opens the home page, but not if a page covers the tabs, because the customer may have typed something there.
    if (tabInFront()) navigate(Routes.Shopping, { screen: Routes.HomePage });
    rememberPromptClosed(true);
  }

  if (!open) return isChecked ? children : null;
  return <DetectLanguageModal open onClose={handleLanguageClose} />;
}
