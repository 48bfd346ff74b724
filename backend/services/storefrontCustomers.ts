/*
 * Serves sign-in, the profile and the address book of storefront customers over GraphQL. Signing
 * in adds a random token to the account, and the other operations find the account by that token.
 * The address mutations go through `onAccount` or `onAddress`, which look up what the change needs
 * and report a failure in `customerUserErrors` instead of throwing. Changes are made directly in
 * `state.accounts`, so the next call sees them.
 */
import { randomUUID } from 'node:crypto';
import { memory } from '../core/state';
import type { Service } from '../core/types';
import { type Customer, customers } from '../data/customers';

const TOKEN_LIFETIME_MS = 24 * 60 * 60 * 1000;

/**
 * Declares only the field that this code reads. The other fields are kept as the client sent them.
 */
type Address = { id: string };
/**
 * `tokens` is a list so that one customer can be signed in several times at once. `defaultId`
 * stays undefined until the customer chooses a default address.
 */
type Account = { customer: Customer; tokens: string[]; addresses: Address[]; defaultId?: string };
/**
 * Shared by all operations that take a token. Updating and deleting an address send `id`, choosing
 * the default sends `addressId`.
 */
type Arguments = { customerAccessToken: string; id?: string; addressId?: string; address?: object };

/**
 * The address counter is common to all accounts and only goes up, so the id of a deleted address
 * is not given out again.
 */
const state = memory(() => ({
  accounts: customers.map((customer): Account => ({ customer, tokens: [], addresses: [] })),
  lastAddressId: 0,
}));

const accountOf = (token: string) => state.accounts.find(({ tokens }) => tokens.includes(token));
/**
 * Leaves out the result field, such as `customerAddress`, which the schema therefore has to keep
 * nullable.
 */
const refused = (code: string, field: string, message: string) => ({
  customerUserErrors: [{ code, field: [field], message }],
});

/**
 * The customer's own fields are spread first, so that the later lines can replace them:
 * `customerType` turns from an object into its English name.
 */
const customerView = ({ customer, addresses, defaultId }: Account) => ({
  ...customer,
  phone: customer.mobile,
  customerType: customer.customerType.nameEn,
  defaultAddress: addresses.find(({ id }) => id === defaultId) ?? addresses[0],
  // A function because the field has arguments: GraphQL calls it with `first` and `after` when a
  // query asks for addresses.
  addresses({ first, after }: { first: number; after?: string }) {
    // Without `after`, or with an unknown cursor, `findIndex` gives -1 and the page starts at 0.
    // With five addresses and the third as cursor, start is 2 + 1 = 3; `first: 2` then returns the
    // last two, and 5 < 5 means no next page.
    const start = addresses.findIndex(({ id }) => id === after) + 1;
    return {
      edges: addresses.slice(start, start + first).map((node) => ({ node, cursor: node.id })),
      pageInfo: { hasNextPage: start + first < addresses.length, hasPreviousPage: start > 0 },
    };
  },
});

/** Signs a customer in. The sample accounts have no passwords, so any text except an empty one is accepted. */
function customerAccessTokenCreate({ input }: { input: { email: string; password: string } }) {
  const account = state.accounts.find(({ customer }) => customer.email === input.email);
  // An unknown email and an empty password get the same reply.
  if (!account || !input.password) return refused('UNIDENTIFIED_CUSTOMER', 'input', 'Unidentified customer');
  const accessToken = randomUUID();
  account.tokens.push(accessToken);
  const expiresAt = new Date(Date.now() + TOKEN_LIFETIME_MS).toISOString();
  return { customerAccessToken: { accessToken, expiresAt }, customerUserErrors: [] };
}

/**
 * The result of `change` is spread last, so that a refusal from inside it, such as NOT_FOUND,
 * replaces the empty error list.
 */
const onAccount = (change: (account: Account, args: Arguments) => object) => (args: Arguments) => {
  const account = accountOf(args.customerAccessToken);
  if (!account) return refused('TOKEN_INVALID', 'customerAccessToken', 'The token is not valid');
  return { customerUserErrors: [], ...change(account, args) };
};

/**
 * Builds on `onAccount`, so the token is checked before the address. Only the account's own
 * addresses are searched, and the id of another customer's address gives NOT_FOUND.
 */
const onAddress = (change: (account: Account, address: Address, args: Arguments) => object) =>
  onAccount((account, args) => {
    const address = account.addresses.find(({ id }) => id === (args.id ?? args.addressId));
    return address ? change(account, address, args) : refused('NOT_FOUND', 'id', 'There is no such address');
  });

/**
 * Used for both the input and the output type, so that each text a client can save can also be
 * read back.
 */
const TEXTS = `firstName: String, lastName: String, address1: String, address2: String, company: String
  city: String, province: String, country: String, phone: String, zip: String`;
const ERRORS = 'customerUserErrors: [CustomerUserError!]!';

export const storefrontCustomers: Service = {
  graphql: [
    {
      endpoints: ['storefront'],
      schema: `
        input CustomerAccessTokenCreateInput { email: String!, password: String! }
        input MailingAddressInput { ${TEXTS} }
        type MailingAddress { id: ID!, latitude: Float, longitude: Float, ${TEXTS} }
        type MailingAddressEdge { node: MailingAddress!, cursor: String! }
        type MailingAddressPageInfo { hasNextPage: Boolean!, hasPreviousPage: Boolean! }
        type MailingAddressPage { edges: [MailingAddressEdge!]!, pageInfo: MailingAddressPageInfo! }
        type Customer {
          firstName: String, lastName: String, displayName: String, email: String, phone: String, customerType: String
          defaultAddress: MailingAddress, addresses(first: Int!, after: String): MailingAddressPage!
        }
        type CustomerUserError { code: String, field: [String!], message: String! }
        type CustomerAccessToken { accessToken: String!, expiresAt: String! }
        type CreatedToken { customerAccessToken: CustomerAccessToken, ${ERRORS} }
        type SavedAddress { customerAddress: MailingAddress, ${ERRORS} }
        type DeletedAddress { deletedCustomerAddressId: String, ${ERRORS} }
        type ChangedCustomer { customer: Customer, ${ERRORS} }
        extend type Query { customer(customerAccessToken: String!): Customer }
        extend type Mutation {
          customerAccessTokenCreate(input: CustomerAccessTokenCreateInput!): CreatedToken
          customerAddressCreate(customerAccessToken: String!, address: MailingAddressInput!): SavedAddress
          customerAddressUpdate(customerAccessToken: String!, id: ID!, address: MailingAddressInput!): SavedAddress
          customerAddressDelete(customerAccessToken: String!, id: ID!): DeletedAddress
          customerDefaultAddressUpdate(customerAccessToken: String!, addressId: ID!): ChangedCustomer
        }
      `,
      resolvers: {
        // An unknown token gives null here, because the query returns a plain `Customer` with no
        // place for errors.
        customer({ customerAccessToken }: Arguments) {
          const account = accountOf(customerAccessToken);
          return account && customerView(account);
        },
        customerAccessTokenCreate,
        customerAddressCreate: onAccount((account, { address }) => {
          // Counts up before use, so the first id ends in 1. The id comes after the spread and
          // would win over one in the input.
          state.lastAddressId += 1;
          const customerAddress = { ...address, id: `gid://shopify/MailingAddress/${state.lastAddressId}` };
          account.addresses.push(customerAddress);
          return { customerAddress };
        }),
        customerAddressUpdate: onAddress((_, stored, { address }) => ({
          customerAddress: Object.assign(stored, address),
        })),
        customerAddressDelete: onAddress((account, deleted) => {
          // `defaultId` may still name the deleted address. `customerView` then falls back to the
          // first address that is left.
          account.addresses = account.addresses.filter((address) => address !== deleted);
          return { deletedCustomerAddressId: deleted.id };
        }),
        customerDefaultAddressUpdate: onAddress((account, { id }) => {
          // Has to be set before `customerView` runs, which works out the default address for the
          // reply from it.
          account.defaultId = id;
          return { customer: customerView(account) };
        }),
      },
    },
  ],
};
