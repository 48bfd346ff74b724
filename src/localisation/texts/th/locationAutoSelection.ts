export const locationAutoSelection = {
  message: {
    enterLocation: 'Enter your delivery zip code to see accurate price and promotions',
    loginToSeeAccuratePrice: 'เข้าสู่ระบบเพื่อดูราคาและโปรโมชันที่ถูกต้อง',
  },
  label: {
    pleaseSpecify: 'Please specify',
    enter: 'Enter',
    login: 'เข้าสู่ระบบ',
  },
};
