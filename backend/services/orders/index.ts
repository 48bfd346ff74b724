import { json, jsonBody, Refusal } from '../../core/replies';
import type { Request, Service } from '../../core/types';
import { requireCustomer } from '../auth';
import { languageOf } from '../products/present';
import { cancelOrders, isOpen, ordersNamed, ordersOf } from './book';
import { startPayment } from './payments';
import { presentDetails, presentSummary } from './present';
import { schema } from './schema';
import type { Order } from './types';

const PAGE_SIZE = 10;
const ALREADY_PACKING = 10099;
const LIST_STATUSES = ['unpaid', 'being_prepared', 'shipped', 'delivered', 'cancelled', 'closed'];

type ListRequest = { limit?: number | null; page?: number | null; status?: string | null };
type DetailsRequest = {
  orderName: string;
  miraklOrderNumber?: string | null;
  locale?: string;
  storeCodes?: string[];
};
type PayRequest = { checkout_id: string; amount: number; orderNumber: string; redirect_url: string };

const readerOf = ({ headers, url }: Request) => ({
  language: languageOf(headers['x-app-language']),
  origin: url.origin,
});

const listedUnder = ({ status }: Order) =>
  status === 'pod_full_rejected_at_doorstep' ? 'cancelled' : status;

/**
 * The orders whose numbers are contained in `numbers`, a text with one or more order numbers. Without `numbers`, all orders.
 */
function sharesIn(orders: Order[], numbers?: string | null): [Order, ...Order[]] {
  const [first, ...others] = orders.filter(({ number }) => !numbers || numbers.includes(number));
  if (!first) throw new Refusal(404, 'There is no such order');
  return [first, ...others];
}

function countOf(orders: Order[], status: string) {
  const listed = orders.filter((order) => listedUnder(order) === status);
  // The app shows all unpaid orders of a purchase as one order.
  return status === 'unpaid' ? new Set(listed.map(({ name }) => name)).size : listed.length;
}

function ordersV2({ limit, page, status }: ListRequest, request: Request) {
  const orders = ordersOf(requireCustomer(request));
  const listed = orders.filter((order) => !status || listedUnder(order) === status);
  const [size, number] = [limit || PAGE_SIZE, page || 1];
  const pagesCount = Math.ceil(listed.length / size);
  return {
    orders: listed
      .slice((number - 1) * size, number * size)
      .map((order) => presentSummary(order, readerOf(request))),
    pageInfo: {
      hasNextPage: number < pagesCount,
      hasPreviousPage: number > 1,
      totalCount: listed.length,
      pagesCount,
    },
    totalAmounts: LIST_STATUSES.map((status) => ({ status, amount: countOf(orders, status) })),
  };
}

function ordersDetailsV2(
  { orderName, miraklOrderNumber, locale, storeCodes }: DetailsRequest,
  request: Request,
) {
  const shares = sharesIn(ordersNamed(orderName, requireCustomer(request)), miraklOrderNumber);
  return presentDetails(shares, { origin: request.url.origin, language: languageOf(locale), storeCodes });
}

function payNowUrl({ checkout_id, amount, orderNumber, redirect_url }: PayRequest, request: Request) {
  const purchase = ordersOf(requireCustomer(request)).filter(({ checkoutId }) => checkoutId === checkout_id);
  const paymentId = startPayment(sharesIn(purchase, orderNumber), amount);
  const { origin, language } = readerOf(request);
  return {
    paymentId,
    paymentUrl: `${origin}/sites/pay-now/${language}/${paymentId}`,
    redirect_url,
    gatewayReference: paymentId.slice(0, 8),
  };
}

function cancel(request: Request, { name = '' }: Record<string, string>) {
  const named = ordersNamed(name, requireCustomer(request));
  const { reason, marketplaceOrderIds } = jsonBody<{ reason?: string; marketplaceOrderIds?: string[] }>(
    request,
  );
  const shares = sharesIn(named, marketplaceOrderIds?.join(''));
  if (!reason) throw new Refusal(400, 'A reason is needed');
  if (shares.some((share) => isOpen(share) && (share.isBeingPacked || share.progress.preparing_date)))
    return json({ statusCode: ALREADY_PACKING, message: 'The order is being packed' });
  if (!shares.every(isOpen))
    return json({ statusCode: 409, message: 'The order can no longer be cancelled' });
  cancelOrders(shares, reason);
  return json({ statusCode: 200 });
}

function takeFeedback(request: Request) {
  const feedback = jsonBody<{ commercialOrderId?: string; logisticOrderId?: string }>(request);
  const named = ordersNamed(String(feedback.commercialOrderId), requireCustomer(request));
  for (const share of sharesIn(named, feedback.logisticOrderId)) share.feedback = feedback;
  return json({ statusCode: 201 }, 201);
}

export const orders: Service = {
  graphql: [{ endpoints: ['marketplace'], schema, resolvers: { ordersV2, ordersDetailsV2, payNowUrl } }],
  routes: [
    { method: 'POST', path: '/marketplace/api/v1/order/feedback', answer: takeFeedback },
    { method: 'POST', path: '/marketplace/api/v1/order/:name/cancel', answer: cancel },
  ],
};
