import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { WEB_AUTH_URL } from '@/configuration/configKeys';
import { isRetailerOrigin } from '@/configuration/environment';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { beganAtRetailer, isOnSite, sharesCookies } from '../../addresses';
import { WEBVIEW_MESSAGE_TYPE as TYPE } from '../../constants';
import { useAccountFlows } from '../../hooks/useAccountFlows';
import { actOn, anyPage, type MessageRules, type PageMessage, receive } from '../../messages';
import { WebViewV2, type WebViewV2Props } from './WebViewV2';

/**
 * Closes a sign-in page if the customer signs in on another page on top of it, for example after a push notification. Returns a
 * function that turns this behaviour off. Call the function before the sign-in page itself signs the customer in.
 */
function useSignInElsewhere(directUrl: string | undefined, close: () => void) {
  const navigation = useNavigation();
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const [asksVisitor] = useState(!isSignedIn && !!directUrl && !sharesCookies(directUrl));
  const isOwn = useRef(false);
  const onSignIn = useEffectEvent(() => {
    if (!isOwn.current && !navigation.isFocused()) close();
  });
  useEffect(() => {
    if (asksVisitor && isSignedIn) onSignIn();
  }, [asksVisitor, isSignedIn]);
  return () => {
    isOwn.current = true;
  };
}

export function WebViewMessageProcessorV2(props: Omit<WebViewV2Props, 'onMessage'>) {
  const flows = useAccountFlows(props.params.shouldWebViewClose, props.onCloseV2);

  const isAccountSite = (sender: string) =>
    beganAtRetailer(props.params.directUrl) && isOnSite(sender, WEB_AUTH_URL);
  const noteOwnSession = useSignInElsewhere(props.params.directUrl, props.onCloseV2);
  const taking = (take: (message: PageMessage) => unknown) => ({
    from: isAccountSite,
    onlyOnSuccess: true,
    act: (message: PageMessage) => {
      noteOwnSession();
      return take(message);
    },
  });
  const session = taking(flows.takeSession);
  const cardSync = { from: isRetailerOrigin, onlyOnSuccess: true, act: flows.syncCards };
  const close = { from: anyPage, onlyOnSuccess: true, act: flows.closeIfAllowed };
  const rules: MessageRules = {
    [TYPE.login]: taking(flows.takeSessionAndClose),
    [TYPE.register]: session,
    [TYPE.account]: session,
    [TYPE.redirectToTMID]: session,
    [TYPE.generateTMID]: cardSync,
    [TYPE.createTMID]: cardSync,
    [TYPE.createTMIDSubmission]: cardSync,
    [TYPE.skipCreateTMID]: close,
    [TYPE.onClose]: close,
  };

  return <WebViewV2 {...props} onMessage={(event) => receive(event, (message) => actOn(rules, message))} />;
}
