/*
 * Checks the helpers by their visible results: status labels, payment states, date texts and the
 * merged list of fulfilments. The orders are either bare objects with just the fields a case
 * needs, or the dropship sample with a chosen fulfilment status. No language is passed, so the
 * expected English texts depend on the default one.
 */
import { MiraklDisplayStatus } from '@/features/orders/constants';
import { SAMPLE_SLOT } from '@/features/orders/sampleOrders';
import {
  combine1PConsignmentFulfillments,
  getOrderDeliveryDates,
  getOrderPaymentStatus,
  getOrderStatus,
  getOrderStatusLabel,
} from './helpers';
import { type FirstOrder, OverallOrderStatus, ShipmentType } from './records';
import { sampleFirstOrder } from './sampleFirstOrder';

const { DELIVERED, CANCELLED, FULFILLED } = OverallOrderStatus;

// A deadline in 2099 keeps the first payment pending. The paid FULFILLED order matches no status,
// hence the empty label. The sample that is DELIVERED overall still reads Shipped, because a
// dropship order follows its fulfilment's status instead.
test.each<[FirstOrder, string, string]>([
  [{ payBy: '2099-01-01' }, 'Unpaid', 'PENDING'],
  [{ payBy: '2099-01-01', overallOrderStatus: CANCELLED }, 'Cancelled', 'NOT_SUCCESSFUL'],
  [{ paid: true, overallOrderStatus: FULFILLED }, '', 'SUCCESS'],
  [{ paid: true, overallOrderStatus: DELIVERED }, 'Delivered', 'SUCCESS'],
  [sampleFirstOrder(MiraklDisplayStatus.SHIPPED, { overallOrderStatus: DELIVERED }), 'Shipped', 'SUCCESS'],
  [sampleFirstOrder(MiraklDisplayStatus.WAITING_ACCEPTANCE), 'Being prepared', 'SUCCESS'],
])('order %# of the table gets the right status and the right payment status', (order, label, payment) => {
  expect([getOrderStatusLabel(getOrderStatus(order)), getOrderPaymentStatus(order)]).toEqual([
    label,
    payment,
  ]);
});

// The bare orders have no fulfilment, so their dates come from the slot. `toEqual` ignores
// properties that are undefined, which is why the absent `deliveryDate` need not be listed.
test("an order shows the seller's range of days, or the retailer's delivery slot, or the date when it was delivered", () => {
  const deliverySlot = { date: SAMPLE_SLOT.from, type: SAMPLE_SLOT };
  expect(getOrderDeliveryDates(sampleFirstOrder()).deliveryDate).toBe('Mon 05 Feb 2024 - Wed 07 Feb 2024');
  expect(getOrderDeliveryDates({ deliverySlot }).deliveryDate).toBe('Mon 05 Feb 2024 09:00 - 12:00');
  expect(getOrderDeliveryDates({ deliverySlot, paid: true, overallOrderStatus: DELIVERED })).toEqual({
    deliveredDate: 'Mon 05 Feb 2024 at 09:00',
  });
});

// The seller's fulfilment is put first in the input to prove that the merged one moves ahead of
// it. `toMatchObject` ignores the other fields that merging sets.
test("the retailer's own fulfilments are combined into one, before those of the sellers", () => {
  const own = (price: number) => ({ shipmentType: ShipmentType.FULFILMENT_BY_VORTA, lineItems: [{ price }] });
  expect(combine1PConsignmentFulfillments([{ sellerName: 'Chef' }, own(1), own(2)])).toMatchObject([
    { sellerName: 'Tovak Qor', lineItems: [{ price: 1 }, { price: 2 }] },
    { sellerName: 'Chef' },
  ]);
});
