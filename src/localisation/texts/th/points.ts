export const points = {
  label: {
    discount: 'ส่วนลด',
    redeemPoints: 'ชำระด้วยพอยท์',
    totalPoints: 'มี {{total}} พอยท์ที่ใช้ได้',
    tovakPoints: 'โทวัก คอร์ พอยท์',
    headingDiscount: 'ใช้คูปอง',
    messageDiscount: 'นำพอยท์ออกจากตะกร้าก่อน จึงจะใช้คูปองได้',
    member: 'หมายเลขสมาชิก: {{cardNumber}}',
  },
  input: {
    placeholder: 'พอยท์',
  },
  message: {
    pointsRedeeemed: 'ใช้พอยท์เรียบร้อยแล้ว',
    pointsRestored: 'ยกเลิกการใช้พอยท์แล้ว',
    pointsDisabled: 'นำคูปองออกจากตะกร้าก่อน จึงจะใช้พอยท์ได้',
    pointsDeleted: 'ยกเลิกการใช้พอยท์แล้ว',
    removePointsToSwitchCard: 'คุณใช้พอยท์ของบัตรสมาชิกใบนี้ในตะกร้าอยู่ กรุณานำพอยท์ออกจากตะกร้าก่อนสลับบัตร',
    pointsOnePValueError: 'ยอดสินค้าที่จำหน่ายโดยโทวักต้องมากกว่าจำนวนคอร์พอยท์ที่ใช้',
  },
  button: {
    switchMember: 'สลับบัตรสมาชิก',
    submit: 'ใช้พอยท์',
  },
  refund: 'คืนเงิน',
  reward: 'รางวัล',
};
