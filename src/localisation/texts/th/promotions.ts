export const promotions = {
  label: {
    title: 'โปรโมชันล่าสุด',
  },
  button: {
    seeAll: 'ดูทั้งหมด',
  },
};
