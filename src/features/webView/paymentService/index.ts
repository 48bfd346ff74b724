import { storeFacade } from '@/core/storeFacade';
import { selectBusiness } from '@/features/membership/selectors';
import { trackEventAction } from '@/tracking/actions';
import { fieldsOf, type PageMessage } from '../messages';
import {
  PaymentServiceAnalyticsEvent,
  PaymentServiceEvent,
  PAYMENT_SERVICE_IDENTIFICATOR_PREFIX as PREFIX,
} from './events';

type Message = Pick<PageMessage, 'type' | 'data'>;

type Handlers = {
  closeWebView: (fromSystemBack: boolean) => void;
  showHeader: () => void;
  hideHeader: () => void;
  sendAppInfo: () => void;
  /** Whether the page may send analytics events about the customer. */
  mayTrack: boolean;
};

export const isPostMessageFromPaymentService = (type: unknown) =>
  typeof type === 'string' && type.startsWith(PREFIX);

/** Whether the message says that the page now shows the payment methods or the card form. */
export const isPaymentForm = (type: string) =>
  [
    PaymentServiceAnalyticsEvent.PAYMENT_SELECTION_PAGE,
    PaymentServiceAnalyticsEvent.CREDIT_CARD_DETAIL_PAGE,
  ].some((name) => type === PREFIX + name);

/**
 * Sends an event of the payment page to analytics, with the customer's email and business details. `type` is the event's name
 * without `PREFIX`.
 */
export function handleAnalyticsPostMessage({ type, data }: Message) {
  const state = storeFacade.getState();
  const business = fieldsOf(state && selectBusiness(state));
  const { accessToken: _token, _persist, step: _step, page: _page, ...kycData } = business;
  storeFacade.dispatch(
    trackEventAction({ name: type, dict: { email: state?.account.data.email, kycData, ...data } }),
  );
}

export function handlePaymentServicePostMessage({ type, data }: Message, handlers: Handlers) {
  const name = type.slice(PREFIX.length);
  if (Object.values<string>(PaymentServiceAnalyticsEvent).includes(name))
    return handlers.mayTrack && handleAnalyticsPostMessage({ type: name, data });

  switch (name) {
    case PaymentServiceEvent.CLOSE_WEBVIEW:
      return handlers.closeWebView(false);
    case PaymentServiceEvent.SHOW_RN_HEADER:
      return handlers.showHeader();
    case PaymentServiceEvent.HIDE_RN_HEADER:
      return handlers.hideHeader();
    case PaymentServiceEvent.GET_APP_PLATFORM:
      return handlers.sendAppInfo();
  }
}
