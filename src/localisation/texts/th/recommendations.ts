export const recommendations = {
  label: {
    customListTitle: 'สินค้าขายดีสุดคุ้ม',
    personalizedListTitle: 'แนะนำสำหรับคุณ',
    customListFor3PTitle: 'สินค้าสุดคุ้มจากร้านยอดนิยม',
    topPicksForYou: 'คัดมาเพื่อคุณ',
    freshFood: 'อาหารสดแนะนํา',
  },
  button: {
    seeAll: 'ดูทั้งหมด',
    all: 'ทั้งหมด',
  },
};
