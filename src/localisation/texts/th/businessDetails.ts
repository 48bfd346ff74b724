export const businessDetails = {
  title: 'ข้อมูลธุรกิจ',
};
