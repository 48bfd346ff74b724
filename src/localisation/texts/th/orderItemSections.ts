export const orderItemSections = {
  cancelled: 'ยกเลิกแล้ว',
  refunds: 'รายการคืนเงิน',
  delivered: 'จัดส่งแล้ว',
  toDeliver: 'รอจัดส่ง',
  toPrepare: 'รอจัดเตรียม',
  toPickUp: 'รอรับสินค้า',
  pickedUp: 'รับสินค้าแล้ว',
};
