import { withoutHash } from './rows';

/** The link that opens an order in the app, with placeholders. It is used if the environment has no link of its own. */
const OWN_LINK = '/order-history?orderNumber=MARKETPLACE_ORDER_ID&orderName=%252523ORDER_DISPLAY_ID';

export const ownLinkTemplate = (prefix: string) => prefix + OWN_LINK;

function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Returns the URL to which the payment page sends the customer at the end. */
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
