export const locationAutoSelection = {
  message: {
    enterLocation: 'Enter your delivery zip code to see accurate price and promotions',
    loginToSeeAccuratePrice: 'Login to see accurate price and promotions',
  },
  label: {
    pleaseSpecify: 'Please specify',
    enter: 'Enter',
    login: 'Login',
  },
};
