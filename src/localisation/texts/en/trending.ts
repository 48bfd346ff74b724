/**
 * English title for the trending page.
 */
export const trending = {
  title: 'Trending',
};
