/*
 * Serves a customer's bank details through two GraphQL schemas, `user` and `marketplace`. Each
 * resolver first turns the request into a customer with `requireCustomer`, then reads or writes
 * one record under that customer's id. The user resolvers work on `state.preferences`, whose
 * records also hold a refund method, and the marketplace resolvers on `state.accounts`. A setter
 * replaces the whole record and returns what it stored, which becomes the reply.
 */
import { memory } from '../core/state';
import type { Request, Service } from '../core/types';
import type { Customer } from '../data/customers';
import { requireCustomer } from './auth';

type Account = { bankName: string; accountName: string; accountNumber: string };
type Preference = Account & { refundPreference: string };

/**
 * Blank texts rather than missing fields, because both schemas declare the three fields as
 * `String!` and a null there would fail the reply.
 */
const NO_ACCOUNT: Account = { bankName: '', accountName: '', accountNumber: '' };

// The customer's bank account is stored twice, because two services have their own copy. `preferences` belongs to the user
// service, `accounts` to the marketplace. A change in one service does not change the other.
const state = memory(() => ({
  preferences: {} as Record<string, Preference>,
  accounts: {} as Record<string, Account>,
}));

/**
 * Undefined until a preference is stored. The query's type is nullable, so the client then gets
 * null.
 */
export const refundPreferenceOf = ({ id }: Customer) => state.preferences[id];
export const bankAccountOf = ({ id }: Customer) => state.accounts[id];

export function setRefundPreference({ id }: Customer, preference: Preference) {
  state.preferences[id] = preference;
  return preference;
}

/**
 * Picks the three fields by name because the resolver passes in all the arguments of the mutation,
 * including `accessToken`, which must not end up in the stored record.
 */
export function setBankAccount({ id }: Customer, { bankName, accountName, accountNumber }: Account) {
  state.accounts[id] = { bankName, accountName, accountNumber };
  return state.accounts[id];
}

/**
 * Blanks the account but keeps the refund method: a stored POINT stays POINT, and a customer
 * without a record gets BANK_TRANSFER. Even then a record is created, so `getRefundPreference`
 * returns blank fields afterwards instead of null.
 */
function removeBankAccount(_: object, request: Request) {
  const customer = requireCustomer(request);
  const refundPreference = refundPreferenceOf(customer)?.refundPreference ?? 'BANK_TRANSFER';
  return { customerId: customer.id, ...setRefundPreference(customer, { ...NO_ACCOUNT, refundPreference }) };
}

const ACCOUNT_FIELDS = 'bankName: String!, accountName: String!, accountNumber: String!';

export const refunds: Service = {
  graphql: [
    {
      endpoints: ['user'],
      schema: `
        enum RefundMethod { POINT BANK_TRANSFER }
        type RefundPreference { customerId: ID, ${ACCOUNT_FIELDS}, refundPreference: RefundMethod! }
        input updateRefundPreferenceInput { ${ACCOUNT_FIELDS}, refundPreference: RefundMethod! }
        extend type Query { getRefundPreference: RefundPreference }
        extend type Mutation {
          updateRefundPreference(updateRefundPreferenceInput: updateRefundPreferenceInput!): RefundPreference
          removeBankAccount: RefundPreference
        }
      `,
      resolvers: {
        getRefundPreference: (_: object, request) => refundPreferenceOf(requireCustomer(request)),
        updateRefundPreference: (input: { updateRefundPreferenceInput: Preference }, request) =>
          setRefundPreference(requireCustomer(request), input.updateRefundPreferenceInput),
        removeBankAccount,
      },
    },
    {
      endpoints: ['marketplace'],
      schema: `
        type CustomerBankInfo { ${ACCOUNT_FIELDS} }
        extend type Query { getCustomerBankInfo(accessToken: String!): CustomerBankInfo }
        extend type Mutation { updateCustomerBankInfo(accessToken: String!, ${ACCOUNT_FIELDS}): CustomerBankInfo }
      `,
      resolvers: {
        getCustomerBankInfo: (_: object, request) => bankAccountOf(requireCustomer(request)),
        updateCustomerBankInfo: (account: Account, request) =>
          setBankAccount(requireCustomer(request), account),
      },
    },
  ],
};
