import { createAction } from '@reduxjs/toolkit';

/** Opens or closes the analytics log. */
export const analyticsLogAction = createAction('ANALYTICS_LOG');
export const internalUserCheckAction = createAction<boolean>('INTERNAL_USER_CHECK');
