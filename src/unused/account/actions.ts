// The session loads the customer: `auth/saga.ts`.
import { createAction } from '@reduxjs/toolkit';

export const getCustomerAction = createAction('GET_CUSTOMER');
