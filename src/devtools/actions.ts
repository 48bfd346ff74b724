import { createAction } from '@reduxjs/toolkit';

/** Opens the analytics log, or closes it. */
export const analyticsLogAction = createAction('ANALYTICS_LOG');
export const internalUserCheckAction = createAction<boolean>('INTERNAL_USER_CHECK');
