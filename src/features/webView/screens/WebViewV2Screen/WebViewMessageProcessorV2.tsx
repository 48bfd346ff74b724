import { WEB_AUTH_URL } from '@/configuration/configKeys';
import { isRetailerOrigin } from '@/configuration/environment';
import { beganAtRetailer, isOnSite } from '../../addresses';
import { WEBVIEW_MESSAGE_TYPE as TYPE } from '../../constants';
import { useAccountFlows } from '../../hooks/useAccountFlows';
import { actOn, anyPage, type MessageRules, receive } from '../../messages';
import { WebViewV2, type WebViewV2Props } from './WebViewV2';

export function WebViewMessageProcessorV2(props: Omit<WebViewV2Props, 'onMessage'>) {
  const flows = useAccountFlows(props.params.shouldWebViewClose, props.onCloseV2);

  const isAccountSite = (sender: string) =>
    beganAtRetailer(props.params.directUrl) && isOnSite(sender, WEB_AUTH_URL);
  const session = { from: isAccountSite, onlyOnSuccess: true, act: flows.takeSession };
  const cardSync = { from: isRetailerOrigin, onlyOnSuccess: true, act: flows.syncCards };
  const close = { from: anyPage, onlyOnSuccess: true, act: flows.closeIfAllowed };
  const rules: MessageRules = {
    [TYPE.login]: { ...session, act: flows.takeSessionAndClose },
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
