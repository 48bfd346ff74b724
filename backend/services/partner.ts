import { json, Refusal } from '../core/replies';
import { memory } from '../core/state';
import type { Request, Service } from '../core/types';
import type { Customer } from '../data/customers';
import { partnerCard } from '../pictures/shortcuts';
import { requireCustomer } from './auth';
import { cardsOf } from './membership';
import { pictureRoute } from './pictures';

const CREDENTIAL = 'Basic sample-partner-credential';

const state = memory(() => ({ accessTokens: [] as string[], holders: new Map<string, Customer>() }));

/** The customer for whom the partner's page was opened. Undefined unless this service has issued both tokens in the URL. */
export const partnerGuestOf = (query: URLSearchParams) =>
  state.accessTokens.includes(query.get('token') ?? '')
    ? state.holders.get(query.get('cx') ?? '')
    : undefined;

function encryptPiiData(_: object, request: Request) {
  const customer = requireCustomer(request);
  const cards = cardsOf(customer);
  if (cards.length === 0) throw new Refusal(400, 'User does not have Member Card');
  if (!cards.some(({ documentType }) => documentType === 'NATIONAL_ID'))
    throw new Refusal(400, 'User with Member Card but Without Thai Citizen ID');
  const token = crypto.randomUUID();
  state.holders.set(token, customer);
  return { token };
}

function authenticate({ headers }: Request) {
  if (headers.authorization !== CREDENTIAL) throw new Refusal(401, 'Unknown client');
  const access_token = crypto.randomUUID();
  state.accessTokens.push(access_token);
  return json({ data: { access_token } });
}

/**
 * Issues the two tokens with which the app opens the partner's page: an access token, and a token that identifies the customer.
 */
export const partner: Service = {
  routes: [
    { method: 'POST', path: '/sites/lifestyle/auth', answer: authenticate },
    pictureRoute('/uploads/tovak-Member-Card-For-Ovilo.png', partnerCard),
  ],
  graphql: [
    {
      endpoints: ['user'],
      schema: `
        type EncryptedPiiData { token: String! }
        extend type Query { encryptPiiData: EncryptedPiiData }
      `,
      resolvers: { encryptPiiData },
    },
  ],
};
