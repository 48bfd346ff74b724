/**
 * English title and button for the promotions section.
 */
export const promotions = {
  label: {
    title: 'Last promotions',
  },
  button: {
    seeAll: 'See all',
  },
};
