export const tab = {
  shopping: 'ช้อปปิ้ง',
  trending: 'กำลังเป็นที่นิยม',
  basket: 'ตะกร้า',
  business: 'ธุรกิจของฉัน',
  orders: 'คำสั่งซื้อของฉัน',
  more: 'บัญชี',
  others: 'อื่นๆ',
  favourites: 'รายการของฉัน',
  vorovirar: 'โทวักมอลล์',
  vorovirar_tooltip: '"รายการของฉัน" ย้ายไปอยู่ที่เมนูบัญชีแล้ว',
  express: 'ส่งด่วน',
  home: 'หน้าหลัก',
};
