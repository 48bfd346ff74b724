export const hotdeals = {
  label: {
    hotdeals: 'Deals for you',
  },
};
