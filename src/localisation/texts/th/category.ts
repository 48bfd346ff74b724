export const category = {
  title: 'หมวดหมู่',
  group: {
    brand: 'ช้อปตามแบรนด์',
    category: 'ช้อปตามหมวดหมู่ย่อย',
  },
};
