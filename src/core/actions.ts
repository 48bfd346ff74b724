import { createAction } from '@reduxjs/toolkit';

/** Reports a caught error of any kind. The app then hides its loading indicator and logs the error. */
export const checkAppErrorAction = createAction('CHECK_APP_ERROR', (failure: unknown) => ({
  payload: failure,
}));

/** Dispatched when a customer leaves, for example at a logout. Each slice then clears the customer's data. */
export const clearAccountDataAction = createAction('CLEAR_ACCOUNT_DATA');

/** Dispatched when another loyalty card becomes the default card. Reducers then clear the data of the previous card. */
export const leaveCardAction = createAction('LEAVE_LOYALTY_CARD');
