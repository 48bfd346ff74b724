export const hotdeals = {
  label: {
    hotdeals: 'ดีลเด็ดสำหรับคุณ',
  },
};
