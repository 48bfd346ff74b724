export const trending = {
  title: 'กำลังมาแรง',
};
