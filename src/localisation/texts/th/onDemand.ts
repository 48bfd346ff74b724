export const onDemand = {
  label: {
    expressEntryTitleFirst: 'ส่งไวทันใจ! สั่งแบบส่งด่วนเลย',
    expressEntryTitleSecond: 'รับของเร็วกว่า เมื่อสั่งแบบส่งด่วน',
    shopNow: 'ช้อปเลย',
    notExpressStoreMessage: 'ขณะนี้ยังไม่มีบริการส่งด่วนในพื้นที่รหัสไปรษณีย์ของคุณ',
    instantDeliveryWithMaxKg: 'ส่งทันที สูงสุด\u00a040\u00a0กก.',
  },
};
