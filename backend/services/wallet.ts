import { Refusal } from '../core/replies';
import { memory } from '../core/state';
import type { Request, Service } from '../core/types';
import type { Customer } from '../data/customers';
import { requireCustomer } from './auth';

type Link = { accessToken: string; accessTokenExpiryTime: string; isRevoked?: boolean };

const LIFETIME_MS = 60 * 60 * 1000;

const state = memory(() => ({ links: {} as Record<string, Link>, usedCodes: [] as string[] }));

export const walletOf = ({ id }: Customer) => state.links[id];

export function linkWallet({ id }: Customer) {
  state.links[id] = {
    accessToken: `wallet-${id}-${crypto.randomUUID()}`,
    accessTokenExpiryTime: new Date(Date.now() + LIFETIME_MS).toISOString(),
  };
  return state.links[id];
}

/** Acts as if the customer had disconnected the shop in the wallet's app. The next request for the token is refused. */
export const revokeWallet = (customer: Customer) =>
  Object.assign(walletOf(customer) ?? {}, { isRevoked: true });

function getCustomerTmwToken(_: object, request: Request) {
  const customer = requireCustomer(request);
  const link = walletOf(customer);
  if (link?.isRevoked) {
    delete state.links[customer.id];
    throw new Refusal(400, 'ERROR.INVALID_REFRESH_TOKEN');
  }
  return link && Date.parse(link.accessTokenExpiryTime) <= Date.now() ? linkWallet(customer) : link;
}

function updateCustomerTmwToken({ tmwAuthCode }: { tmwAuthCode: string }, request: Request) {
  const customer = requireCustomer(request);
  if (!tmwAuthCode || state.usedCodes.includes(tmwAuthCode))
    throw new Refusal(400, 'The authorisation code is not valid');
  state.usedCodes.push(tmwAuthCode);
  return linkWallet(customer);
}

export const wallet: Service = {
  graphql: [
    {
      endpoints: ['user'],
      schema: `
        type TmwToken { accessToken: String, accessTokenExpiryTime: String }
        extend type Query { getCustomerTmwToken: TmwToken }
        extend type Mutation { updateCustomerTmwToken(tmwAuthCode: String!): TmwToken }
      `,
      resolvers: { getCustomerTmwToken, updateCustomerTmwToken },
    },
  ],
};
