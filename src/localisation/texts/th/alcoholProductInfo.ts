export const alcoholProductInfo = {
  alcoholBannerTitle: 'เครื่องดื่มแอลกอฮอล์',
  alcoholBannerText: 'จำหน่ายเฉพาะลูกค้าธุรกิจที่ใบอนุญาตขายสุราผ่านการตรวจสอบแล้ว',
  learnMore: 'ดูเพิ่มเติม',
};
