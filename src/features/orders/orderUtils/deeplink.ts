import { decoded } from '@/core/decoded';
import { withoutHash } from './rows';

/** The default template of the link that opens an order in the app. It is used if the app's configuration has no template. */
const OWN_LINK = '/order-history?orderNumber=MARKETPLACE_ORDER_ID&orderName=%252523ORDER_DISPLAY_ID';

export const ownLinkTemplate = (prefix: string) => prefix + OWN_LINK;

/** Returns the link that the payment page opens when the payment has ended. Replaces the placeholders of `template`. */
export function buildOrderDetailsDeeplink(
  template: string,
  orderName: string,
  marketplaceOrderId: string,
  language: string,
  showFeedback = false,
) {
  const link = Object.entries({
    ORDER_LANGUAGE: language,
    ORDER_DISPLAY_ID: withoutHash(orderName),
    MARKETPLACE_ORDER_ID: marketplaceOrderId,
    ROUTE: 'order-history',
    DEEP_LINK_SUB_HERE: [marketplaceOrderId, orderName, showFeedback].join('|'),
  }).reduce((text, [placeholder, value]) => text.split(placeholder).join(value), template);
  return decoded(decoded(link));
}
