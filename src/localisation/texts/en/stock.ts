/**
 * English checkout errors. The stock and timeout texts both say the basket was updated, so they
 * suit cases where that has happened.
 */
export const stock = {
  message: {
    defaultCheckoutError: 'An error occurred during checkout, please try again',
    noEnoughProductsError:
      'There is insufficient stock to fulfil your order - your basket has been updated based on stock availability',
    expiryError: 'Your checkout has timed out.\nYour basket availability is updated.',
  },
};
