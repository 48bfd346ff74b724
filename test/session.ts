import { type Customer, customers } from '@backend/data/customers';
import { openSession } from '@backend/services/auth';
import { waitFor } from '@testing-library/react-native';
import { getSessionAction } from '@/features/auth/actions';
import type { TestStore } from './store';

/** Signs a sample customer in with the app's own session saga. */
export async function signIn(app: TestStore, customer: Customer = customers[0]) {
  const session = { ...openSession(customer) };
  app.dispatch(getSessionAction({ sessionId: session.sessionId, refresh: false }));
  await waitFor(() => expect(app.getState().account.data.customerId).toBe(customer.cognitoUserId), {
    interval: 5,
    timeout: 10_000,
  });
  return session;
}
