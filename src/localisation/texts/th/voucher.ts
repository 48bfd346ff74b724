export const voucher = {
  label: {
    applyVouchers: 'ใช้คูปอง',
    voucherCode: 'รหัสคูปอง',
    vouchers: 'คูปอง',
  },
  message: {
    voucherIsInvalid: 'รหัสคูปองไม่ถูกต้อง',
    voucherIsNoMinimumBasketPrice: 'ยอดสั่งซื้อยังไม่ถึงขั้นต่ำของคูปองนี้',
    voucherDeleted: 'นำคูปอง "{{voucherName}}" ออกแล้ว',
    voucherApplied: 'ใช้รหัส "{{voucherName}}" สำเร็จ! คุณได้รับส่วนลดเพิ่ม "{{amount}}" ในคำสั่งซื้อนี้',
    voucherRemoved: 'คูปองถูกนำออก เนื่องจากตะกร้าไม่ตรงตามเงื่อนไขแล้ว',
    voucherNotApplied: 'ไม่สามารถใช้รหัส "{{voucherName}}" ได้',
    applyMorePointsThanBasket: 'ใช้พอยท์ได้ไม่เกินยอดรวมสินค้า {{subtotal}}฿',
    voucherUnAuthorized: 'กรุณาเข้าสู่ระบบเพื่อใช้คูปอง',
    voucherOnePValueError: 'ยอดสินค้าของโทวักต้องมากกว่ามูลค่าคูปอง',
    voucherApplyFailed: 'ใช้คูปองไม่สำเร็จ กรุณาลองอีกครั้ง',
  },
};
