// Unused. Instead, the customer is loaded with the session, in `auth/saga.ts`.
import { createAction } from '@reduxjs/toolkit';

export const getCustomerAction = createAction('GET_CUSTOMER');
