import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { TMN_CLIENT_ID, TMN_MOBILE_DEFAULT } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { storeFacade } from '@/core/storeFacade';
import { useAppSelector } from '@/core/storeHooks';
import { showDetailedMessage } from '@/design/flashMessage/showFlashMessage';
import { isTmwTokenExpired } from '@/localisation/dates';
import { optionalText, translator } from '@/localisation/translator';
import { createFragment, NativeTmnViewManager } from '@/platform/walletView';
import type { WalletOutcome } from '@/platform/walletView/types';
import { AnalyticEvents } from '@/tracking/events';
import { getTmwTokenAction, updateTmwAuthCodeAction } from '../../actions';
import { withoutBlanks } from '../../masks';
import { selectTmwData } from '../../selectors';
import { trackWalletEvent } from '../trackWalletEvent';

function reportError(error: string) {
  const [code, ownDescription] = error.split(':');
  if (!ownDescription) return;
  storeFacade.dispatch(getTmwTokenAction());
  const title = optionalText(`tmnSdkError.${code}.title`) ?? translator.t('tmnSdkError.SDK0000.title');
  const description = optionalText(`tmnSdkError.${code}.message`) ?? ownDescription;
  trackWalletEvent(AnalyticEvents.TMW_SDK_ERROR, { errorCode: code, errorDescription: description });
  showDetailedMessage({
    type: 'danger',
    icon: 'danger',
    message: `${description} - [${code}]`,
    details: { messageType: title, code, description },
  });
}

type Props = { onComplete: (barcodeUrl?: string | null, error?: string) => void };

/**
 * Passes the customer's credentials to the native view of the wallet. The parent must remove this component when `onComplete`
 * is called.
 */
export function TmnView({ onComplete }: Props) {
  const dispatch = useDispatch();
  const tmwData = useAppSelector(selectTmwData);
  const view = useRef<View>(null);
  const hasEnded = useRef(false);
  const { thaiId, phoneNumber, accessToken, accessTokenExpiryTime, getTokenError } = tmwData ?? {};
  const isRefused = !!getTokenError;

  const start = useEffectEvent(() => {
    if (hasEnded.current) return;
    hasEnded.current = isRefused;
    if (isRefused) onComplete();
    else createFragment(view.current);
    if (isTmwTokenExpired(tmwData)) dispatch(getTmwTokenAction());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: `tmwData` changes with each request, so a token without an expiry time would be loaded endlessly
  useEffect(() => start(), [accessToken, accessTokenExpiryTime, isRefused]);

  function onChange({ nativeEvent: { barcodeUrl, authCode, onError } }: { nativeEvent: WalletOutcome }) {
    if (hasEnded.current) return;
    hasEnded.current = true;
    if (barcodeUrl) return onComplete(barcodeUrl);
    if (authCode) {
      dispatch(updateTmwAuthCodeAction(authCode));
      return onComplete();
    }
    reportError(onError ?? '');
    onComplete(null, onError ?? '');
  }

  return (
    <View>
      {tmwData && !isRefused && (
        <NativeTmnViewManager
          ref={view}
          tovakId={thaiId && withoutBlanks(thaiId)}
          tmnAccessToken={accessToken ?? ''}
          tmnClientId={currentEnvConfig[TMN_CLIENT_ID]}
          tmnMobileNumber={withoutBlanks(phoneNumber ?? '') || currentEnvConfig[TMN_MOBILE_DEFAULT]}
          onChange={onChange}
        />
      )}
    </View>
  );
}
