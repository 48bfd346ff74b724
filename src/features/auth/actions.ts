import { createAction } from '@reduxjs/toolkit';
import type { Session, SessionRequest } from './types';

export const getSessionAction = createAction<SessionRequest>('GET_SESSION_V3');
export const sessionUnansweredAction = createAction('SESSION_UNANSWERED');
export const customerUnansweredAction = createAction('CUSTOMER_UNANSWERED');
export const setSessionFetchingAction = createAction<boolean>('SET_SESSION_FETCH');
export const setUserSessionAction = createAction<Session>('SET_USER_SESSION');
export const resetUserSessionAction = createAction('RESET_USER_SESSION');
export const getCustomerDetailsAction = createAction('GET_USER_SESSION');
export const authorizeAction = createAction('AUTHORIZE');
export const logoutAction = createAction('LOGOUT');
export const updateCustomerLanguagePreferenceAction = createAction<{ userSelectedLanguage: string }>(
  'UPDATE_LANGUAGE_PREFERENCE',
);
