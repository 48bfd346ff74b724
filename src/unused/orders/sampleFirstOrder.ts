// Unused. This is a sample order in the old format. `sampleOrder` has the current format.
import { type MiraklDisplayStatus, OrderPaymentType } from '@/features/orders/constants';
import { PROGRESS, SAMPLE_ADDRESS, SAMPLE_SLOT } from '@/features/orders/sampleOrders';
import { type FirstOrder, ShipmentType } from './records';

/**
 * Builds a paid dropship order whose line prices, 890 and 459, add up to the 1349 of both totals.
 * The window's end is moved to 7 February so that it spans several days. `fields` is spread last
 * and replaces whole top-level values: passing `fulfillment` also discards `miraklStatus`.
 */
export const sampleFirstOrder = (
  miraklStatus?: MiraklDisplayStatus,
  fields: FirstOrder = {},
): FirstOrder => ({
  id: '#1234567',
  paid: true,
  paidOn: PROGRESS.paid.payment_confirmed_date,
  paymentChannel: OrderPaymentType.Bank_Transfer,
  transactions: [{ processedAt: PROGRESS.placed.order_placed_date }],
  fulfillment: {
    sellerName: 'Krua Pro Supply',
    shipmentType: ShipmentType.DROPSHIP,
    miraklStatus,
    deliveryTime: { ...SAMPLE_SLOT, to: '2024-02-07T12:00:00+07:00' },
  },
  lineItems: [890, 459].map((price) => ({
    price,
    productDetails: { priceUnit: 'THB', sellerDetails: { shopId: 1, shopName: 'Krua Pro Supply' } },
  })),
  subtotal: 1349,
  totalPrice: 1349,
  deliveryAddress: SAMPLE_ADDRESS,
  billingAddress: SAMPLE_ADDRESS,
  ...fields,
});
