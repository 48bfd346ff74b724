export const checkout = {
  message: {
    transactionSuccess: 'ทำรายการสำเร็จ!',
    cardDisabled: 'ไม่สามารถใช้บัตรนี้ชำระเงินได้',
    checkoutFailed: 'สินค้าในตะกร้ามีข้อผิดพลาด จึงไม่สามารถชำระเงินได้ กรุณาปิดแล้วเปิดแอปใหม่',
    noStoreCode: 'เกิดข้อผิดพลาด กรุณาอัปเดตรหัสไปรษณีย์',
  },
};
