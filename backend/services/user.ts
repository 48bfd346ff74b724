import { memory } from '../core/state';
import type { Service } from '../core/types';
import type { Customer } from '../data/customers';
import { requireCustomer } from './auth';

const state = memory(() => ({ locales: {} as Record<string, string>, untyped: new Set<string>() }));

export function setLocale({ id }: Customer, locale: string) {
  state.locales[id] = locale;
}

/** Removes the customer's type of business, as if they had never chosen one. */
export const forgetCustomerType = ({ id }: Customer) => state.untyped.add(id);

export const userDetails = (customer: Customer) => ({
  ...customer,
  customerType: state.untyped.has(customer.id) ? null : customer.customerType,
  locale: state.locales[customer.id] ?? customer.locale,
});

export const user: Service = {
  graphql: [
    {
      endpoints: ['user'],
      schema: `
        type CustomerType { id: Int!, code: String!, nameEn: String!, nameTh: String! }
        type UserDetails {
          id: ID!, tovakUserId: String, cognitoUserId: String!, firstName: String, lastName: String
          displayName: String, email: String, mobile: String, status: String, referrerCode: String
          isPinDropOnboard: Boolean, isTovakClickUser: Boolean, customerType: CustomerType, isFRCustomer: Boolean
          refundPreference: String, locale: String, segments: [String!]
        }
        extend type Query { getUserDetails: UserDetails! }
      `,
      resolvers: { getUserDetails: (_: object, request) => userDetails(requireCustomer(request)) },
    },
  ],
};
