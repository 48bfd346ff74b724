import { CONTENT_TYPES, CURRENCY_CODES } from '@/configuration/constants/values';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import type { BasketLine } from '@/features/basket/types';
import { trackBulkEventAction, trackEventAction } from '@/tracking/actions';
import { basketItemEventsForPaymentOrCheckout, basketVariantIdItemEvents } from '@/tracking/basketRecords';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { AnalyticEvents } from '@/tracking/events';
import type { Purchase } from './types';

const MOST_CPAS_LINES = 20;

const contentId = (code: unknown, line: BasketLine) => `${code}-${getProductIdWithoutPrefix(line.productId)}`;
const contentByTovakId = (line: BasketLine) => ({
  id: contentId(line.productDetails.tovakId || line.productDetails.sku, line),
  quantity: line.quantity || 1,
});
const contentBySku = (line: BasketLine) => ({
  id: contentId(line.productDetails.sku, line),
  quantity: line.quantity,
});

const attribution = (orderId: string, lines: BasketLine[], content = contentByTovakId) => ({
  af_order_id: orderId,
  af_content_type: CONTENT_TYPES.PRODUCT,
  af_currency: CURRENCY_CODES.THB,
  af_quantity: lines.map((line) => line.quantity || 1),
  af_price: lines.map((line) => line.productDetails.displayPrice),
  af_content: JSON.stringify(lines.map(content)),
});

/** The analytics actions of a placed order, in the order in which they are sent. */
export function checkoutEvents({
  basket,
  orderId,
  checkoutId,
  fromExpress,
  pzclickid,
}: Purchase & { orderId: string }) {
  const { items: lines, total, prices } = basket;
  const af_revenue = (total - (prices?.roundedVoucherDiscountAmount ?? 0) || 0) + (prices?.shippingFee ?? 0);
  const order = {
    order_id: orderId,
    basketItems: basketVariantIdItemEvents(lines),
    transaction_discount: basket.discount,
    fromExpress,
    ...basketItemEventsForPaymentOrCheckout(lines),
  };
  const paid = { ...order, total, value: prices?.totalFinalPriceToPay };

  return [
    trackEventAction({
      name: AnalyticEvents.CHECKOUT_COMPLETED,
      dict: {
        ...order,
        basketTotal: total,
        revenue: total,
        currency: CURRENCY_CODES.THB,
        checkoutId,
        pzclickid,
      },
    }),
    trackBulkEventAction({ event: AnalyticsEvents.Basket.CHECKOUT_ITEM_COMPLETED, basketLineItem: lines }),
    trackEventAction({
      name: AnalyticEvents.PAYMENT_SUCCESS,
      dict: { ...paid, ...attribution(orderId, lines), af_revenue, pzclickid },
    }),
    trackEventAction({
      name: AnalyticEvents.CPAS_PAYMENT_SUCCESS,
      dict: { ...attribution(orderId, lines.slice(0, MOST_CPAS_LINES)), af_revenue },
    }),
    trackEventAction({
      name: AnalyticEvents.CHECKOUT_SUCCESS,
      dict: { ...paid, ...attribution(orderId, lines, contentBySku), itemsCount: lines.length },
    }),
  ];
}
