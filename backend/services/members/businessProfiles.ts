import { memory } from '../../core/state';
import type { Service } from '../../core/types';
import type { Customer } from '../../data/customers';
import { requireCustomer } from '../auth';

const state = memory(() => ({ profiles: {} as Record<string, string> }));

/** The customer's answers to the questions about their business, as the JSON text that the app sent. */
export const businessProfileOf = ({ id }: Customer) => state.profiles[id];

export function setBusinessProfile({ id }: Customer, text: string) {
  state.profiles[id] = text;
  return true;
}

export const businessProfiles: Service = {
  graphql: [
    {
      endpoints: ['marketplace'],
      schema: `
        extend type Query { userKyc(accessToken: String!): String }
        extend type Mutation { userKycUpdate(accessToken: String!, userKyc: String!): Boolean }
      `,
      resolvers: {
        userKyc: (_: object, request) => businessProfileOf(requireCustomer(request)),
        userKycUpdate: ({ userKyc }: { userKyc: string }, request) =>
          setBusinessProfile(requireCustomer(request), userKyc),
      },
    },
  ],
};
