export const banner = {
  label: {
    title: 'ข้อเสนอพิเศษจากโทวัก คอร์ พอยท์',
  },
};
