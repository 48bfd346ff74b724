export const checkout = {
  message: {
    transactionSuccess: 'Transaction is successful!',
    cardDisabled: 'This card cannot be used for payment',
    checkoutFailed:
      'There is something wrong with basket item, cannot proceed to checkout, please try to reset the app',
    noStoreCode: 'Something went wrong, please update zipcode',
  },
};
