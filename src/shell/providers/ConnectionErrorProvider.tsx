import { type PropsWithChildren, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsConnected } from '@/core/connected';
import { hideMessage, showFlashMessage } from '@/design/flashMessage/showFlashMessage';

/** Keeps a warning on screen while the device is offline. */
export function ConnectionErrorProvider({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const connected = useIsConnected();

  useEffect(() => {
    if (connected) hideMessage({ lasting: true });
    if (connected !== false) return;
    const message = t('global.message.noInternet');
    showFlashMessage({ type: 'warning', icon: 'warning', message, hideOnPress: false, autoHide: false });
  }, [connected, t]);

  return children;
}
