import { type BasketSections, OrderListStatus, OrderPaymentType } from './constants';
import type { FulfilmentProgress, MailingAddress, OrderDetailsLine, OrderDetailsRecord } from './types';

// Sample orders for stories and tests.

const at = (time: string) => `2024-02-05T${time}:00+07:00`;

export const PROGRESS = {
  placed: { order_placed_date: at('08:00') },
  paid: { payment_confirmed_date: at('08:02') },
  preparing: { preparing_date: at('08:30') },
  packed: { packing_completed_date: at('09:15') },
  out: { out_for_delivery_date: at('10:00') },
  cancelled: { full_cancelled_date: at('08:45') },
};

export const SAMPLE_SLOT = { from: at('09:00'), to: at('12:00') };

export const SAMPLE_ADDRESS: MailingAddress = {
  company: 'Riverside Café',
  firstName: 'Malee',
  lastName: 'Srisuk',
  address1: '45 Convent Road',
  city: 'Bang Rak',
  province: 'Bangkok',
  zip: '10500',
  phone: '0800001001',
};

export const sampleLine = (title: string, shopName?: string, status?: BasketSections): OrderDetailsLine => ({
  variantId: title,
  quantity: 2,
  status,
  productDetails: {
    id: title,
    title,
    displayPrice: 195,
    priceUnit: 'THB',
    sellerDetails: shopName
      ? { shopName, fulfilledByPlatform: null, marketplaceType: 'Dropship_FBM' }
      : { shopName: 'Tovak', fulfilledByPlatform: true },
  },
});

/** Returns an order that is paid by card, but not packed yet. */
export const sampleOrder = (
  fields: OrderDetailsRecord = {},
  progress: FulfilmentProgress = {},
): OrderDetailsRecord => ({
  orderName: '#1234567',
  miraklOrderNumber: 'TOVAKQOR1234567-1-1P',
  status: OrderListStatus.BEING_PREPARED,
  orderCreatedAt: PROGRESS.placed.order_placed_date,
  deliverySlot: SAMPLE_SLOT,
  deliveryAddress: SAMPLE_ADDRESS,
  subtotal: 390,
  payment: { paid: true, paymentChannel: OrderPaymentType.Credit_Debit_Card },
  lineItems: [sampleLine('Jasmine Rice')],
  lineItemsV2: [sampleLine('Jasmine Rice')],
  metadata: { one_p_fulfillment_updates: { ...PROGRESS.placed, ...progress } },
  ...fields,
});
