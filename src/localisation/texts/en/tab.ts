/**
 * English names for the navigation tabs. Keys and labels can differ: `more` reads 'Account' and
 * `favourites` reads 'My lists'.
 */
export const tab = {
  shopping: 'Shopping',
  trending: 'Trending',
  basket: 'Basket',
  business: 'My business',
  orders: 'My orders',
  more: 'Account',
  others: 'Others',
  favourites: 'My lists',
  vorovirar: 'VorovIrar',
  vorovirar_tooltip: '"My List" has been moved under the Account tab as "Favourite List."',
  express: 'Express',
  home: 'Home',
};
