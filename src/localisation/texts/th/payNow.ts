export const payNow = {
  title: 'ชำระเงินปลายทาง',
  btnText: 'ชำระเงินเลย',
  checking: 'กำลังตรวจสอบการชำระเงินของคุณ',
};
