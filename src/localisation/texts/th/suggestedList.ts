export const suggestedList = {
  entranceName: 'รายการสั่งซื้อแนะนำสำหรับร้านคุณ',
  shopNow: 'ช้อปเลย',
  iconEntranceName: 'ร้านของฉัน',
  iconToolTip: 'ยินดีต้อนรับ! แตะ “ร้านของฉัน” เพื่อดูเมนูพิเศษสำหรับร้านคุณ',
};
