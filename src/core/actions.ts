import { createAction } from '@reduxjs/toolkit';

/** Reports a caught failure of any kind: loading ends and the failure is recorded. */
export const checkAppErrorAction = createAction('CHECK_APP_ERROR', (failure: unknown) => ({
  payload: failure,
}));

/** The customer has left: each slice empties itself of what was theirs. */
export const clearAccountDataAction = createAction('CLEAR_ACCOUNT_DATA');

/** The default card is another one from now on. */
export const leaveCardAction = createAction('LEAVE_LOYALTY_CARD');
