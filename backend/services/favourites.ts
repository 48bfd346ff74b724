import { Refusal } from '../core/replies';
import { memory } from '../core/state';
import type { Request, Service } from '../core/types';
import { findProduct } from '../data/catalogue/products';
import { type Customer, customers } from '../data/customers';
import { requireCustomer } from './auth';
import { basketOf, type LineInput, linesFrom, moveToStores } from './basket/baskets';
import { presentLines } from './basket/present';

/** A favourite list. `items` contains the quantities by product id. */
type List = { id: string; name: string; customerId: string; items: Map<string, number> };
type Stores = { storeCode?: string | null; storeCodes?: string[] | null };
type Chosen = Stores & { favoriteListId: string };
type Content = Stores & { favoriteListName: string; favoriteListItems: LineInput[] };

const seeded = (id: string, name: string, quantities: Record<string, number>): List => ({
  id,
  name,
  customerId: customers[0].id,
  items: new Map(Object.entries(quantities)),
});

const state = memory(() => ({
  lists: [
    seeded('1', 'Weekly order', { 11101: 4, 11201: 2, 11304: 1, 13102: 2, 22101: 3 }),
    // Contains a product that is sold out, one that is sold by weight, and one from each seller who ships their own goods.
    seeded('2', 'Curry night', { 11106: 1, 13205: 3, 32302: 1, 32306: 6, 81101: 1, 83104: 4 }),
    seeded('3', 'Songkran party', {}),
  ],
  lastId: 3,
}));

export const favouriteListsOf = ({ id }: Customer = customers[0]) =>
  state.lists.filter(({ customerId }) => customerId === id);

/** The quantities in each list, by the name of the list. */
export const favouriteQuantities = (customer?: Customer) =>
  Object.fromEntries(favouriteListsOf(customer).map(({ name, items }) => [name, Object.fromEntries(items)]));

export function requireFavouriteList(request: Request, listId: string) {
  const list = favouriteListsOf(requireCustomer(request)).find(({ id }) => id === listId);
  if (!list) throw new Refusal(404, 'No such favourite list');
  return list;
}

export function deleteFavouriteList(listId: string) {
  state.lists = state.lists.filter(({ id }) => id !== listId);
}

function contentOf({ favoriteListName: name, favoriteListItems }: Content) {
  if (!name.trim()) throw new Refusal(400, 'A list needs a name');
  if (favoriteListItems.some(({ quantity }) => quantity < 1))
    throw new Refusal(400, 'A quantity is at least 1');
  return { name, items: linesFrom(favoriteListItems) };
}

/** Returns a list with the prices and the stock that its products would have in the basket. */
function present({ id, name, items }: List, { storeCode, storeCodes }: Stores, request: Request) {
  const basket = { ...basketOf(requireCustomer(request)), lines: items };
  moveToStores(basket, storeCode, storeCodes);
  return { id, name, storeCode: basket.storeCodes[0], favoriteListItems: presentLines(basket, request) };
}

const presentAll = (stores: Stores, request: Request) =>
  favouriteListsOf(requireCustomer(request)).map((list) => present(list, stores, request));

const schema = `
  type FavouriteListProductIds { id: ID!, name: String!, favoriteListItems: [String!]! }
  type FavouriteList { id: String!, name: String!, storeCode: String, favoriteListItems: [ProductWithVariantsOutput!]! }
  input FavoriteListItemInput { productId: String!, quantity: Float! }

  extend type Query {
    favoriteListsGetProductIds: [FavouriteListProductIds!]!
    favoriteListsGetAll(accessToken: String!, storeCode: String!, storeCodes: [String!], lang: String!): [FavouriteList!]
    favoriteListGet(
      accessToken: String!, favoriteListId: String!, storeCodes: [String!], storeCode: String!, lang: String!
    ): FavouriteList
  }
  extend type Mutation {
    favoriteListCreate(
      favoriteListName: String!, favoriteListItems: [FavoriteListItemInput!]!, accessToken: String!, storeCode: String, lang: String!
    ): FavouriteList
    favoriteListUpdate(
      accessToken: String!, favoriteListId: String!, favoriteListName: String!
      favoriteListItems: [FavoriteListItemInput!]!, storeCodes: [String!]!, lang: String!
    ): FavouriteList
    favoriteListRemove(accessToken: String!, favoriteListId: String!): String
    favoriteListsAddItemToMultipleLists(
      accessToken: String!, productId: String!, storeCodes: [String!], storeCode: String
      favoriteListsToBeAdded: [String!]!, lang: String!
    ): [FavouriteList!]
  }
`;

const resolvers = {
  favoriteListsGetProductIds: (_: object, request: Request) =>
    favouriteListsOf(requireCustomer(request)).map(({ id, name, items }) => ({
      id,
      name,
      favoriteListItems: [...items.keys()],
    })),

  favoriteListsGetAll: presentAll,

  favoriteListGet: (args: Chosen, request: Request) =>
    present(requireFavouriteList(request, args.favoriteListId), args, request),

  favoriteListCreate(args: Content, request: Request) {
    const list = { customerId: requireCustomer(request).id, ...contentOf(args), id: String(++state.lastId) };
    state.lists.push(list);
    return present(list, args, request);
  },

  favoriteListUpdate: (args: Chosen & Content, request: Request) =>
    present(
      Object.assign(requireFavouriteList(request, args.favoriteListId), contentOf(args)),
      args,
      request,
    ),

  favoriteListRemove({ favoriteListId }: Chosen, request: Request) {
    requireFavouriteList(request, favoriteListId);
    deleteFavouriteList(favoriteListId);
    return favoriteListId;
  },

  /** Adds the product to the lists in `favoriteListsToBeAdded`, and removes it from all other lists. */
  favoriteListsAddItemToMultipleLists(
    args: Stores & { productId: string; favoriteListsToBeAdded: string[] },
    request: Request,
  ) {
    const lists = favouriteListsOf(requireCustomer(request));
    const { productId } = args;
    if (!findProduct(productId)) throw new Refusal(404, 'No such product');
    for (const { id, items } of lists) {
      if (args.favoriteListsToBeAdded.includes(id)) items.set(productId, items.get(productId) ?? 1);
      else items.delete(productId);
    }
    return presentAll(args, request);
  },
};

export const favourites: Service = { graphql: [{ endpoints: ['marketplace'], schema, resolvers }] };
