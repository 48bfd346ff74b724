/**
 * English headings that group order items by their delivery, pickup or refund state.
 */
export const orderItemSections = {
  cancelled: 'Cancelled',
  refunds: 'Refunds',
  delivered: 'Delivered',
  toDeliver: 'To deliver',
  toPrepare: 'To prepare',
  toPickUp: 'To Pick up',
  pickedUp: 'Picked up',
};
