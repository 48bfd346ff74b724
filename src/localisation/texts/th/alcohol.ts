export const alcohol = {
  message: {
    addMoreAlcohol: '<strong>สั่งเพิ่มอีก {{volume}} ลิตร</strong> เพื่อชำระเงิน',
    minimumPurchase: 'ขั้นต่ำ 10 ลิตร / คำสั่งซื้อ',
    lessThan: 'สั่งซื้อขั้นต่ำ 10 ลิตร',
    cantUseVoucher: 'คำสั่งซื้อนี้ใช้คูปองไม่ได้',
    cantUsePoints: 'คำสั่งซื้อนี้ใช้พอยท์ไม่ได้',
    restrictionDescription:
      'สินค้าที่ไม่ร่วมรายการ ได้แก่ สุรา ยาสูบ อาหารสำหรับทารกและเด็กเล็ก ยา และสินค้าที่โทวักไม่ได้เป็นผู้จำหน่าย',
    productWillBeRemoved: 'สินค้าที่ไม่สามารถสั่งซื้อได้จะถูกนำออกจากตะกร้า',
  },
  title: {
    alcoProducts: 'เครื่องดื่มแอลกอฮอล์',
    restrictionDescriptionModal: 'เงื่อนไขและข้อจำกัด',
    alcoholSalesProhibited: 'Sorry, Alcohol sales is prohibited (Election day).',
    renewYouLicense: 'กรุณาต่ออายุใบอนุญาตของคุณ',
    basketUpdate: 'อัปเดตตะกร้า',
    remove: 'สินค้าที่ถูกนำออก',
  },
  label: {
    'readT&C': 'อ่านเงื่อนไขการซื้อ',
    restricted: 'จำกัดการขาย',
  },
};
