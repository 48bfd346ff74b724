// Unused. Instead, the customer is loaded with the session, in `features/auth/api`.
import type { ApolloClient } from '@apollo/client';
import { mutatePart, queryPart } from '@/clients/library/request';
import { CUSTOMER_ACCESS_TOKEN_CREATE, GET_CUSTOMER_DETAILS } from './documents';

export type CustomerAccessToken = { accessToken: string; expiresAt: string };
export type StorefrontCustomer = Record<
  'firstName' | 'lastName' | 'displayName' | 'email' | 'phone' | 'customerType',
  string | null
>;

export class Customer {
  constructor(private readonly client: ApolloClient) {}

  /** Returns undefined if the storefront service refuses the login. */
  async createAccessToken({ email, password }: { email: string; password: string }) {
    const reply = await mutatePart<{ customerAccessToken: CustomerAccessToken | null }>(
      this.client,
      CUSTOMER_ACCESS_TOKEN_CREATE,
      { input: { email, password } },
    );
    return reply.customerAccessToken ?? undefined;
  }

  getCustomerDetails(customerAccessToken: string) {
    return queryPart<StorefrontCustomer>(this.client, GET_CUSTOMER_DETAILS, { customerAccessToken });
  }
}
