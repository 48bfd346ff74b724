export const category = {
  title: 'Categories',
  group: {
    brand: 'Shop by brands',
    category: 'Shop by sub-categories',
  },
};
