/**
 * English titles for the product recommendation lists, with the buttons that open a fuller list.
 */
export const recommendations = {
  label: {
    customListTitle: 'Valued from Bestsellings',
    personalizedListTitle: 'Recommended for you',
    customListFor3PTitle: 'Valued From Top Sellers',
    topPicksForYou: 'Top picks for you',
    freshFood: 'Fresh food recommendations',
  },
  button: {
    seeAll: 'See all',
    all: 'All',
  },
};
