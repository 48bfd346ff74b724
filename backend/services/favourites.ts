import { memory } from '../core/state';
import type { Service } from '../core/types';
import { productsOfCollection } from '../data/catalogue/collections';
import { type Customer, customers } from '../data/customers';
import { requireCustomer } from './auth';

const listOf = (id: string, name: string, collection: string) => ({
  id,
  name,
  customerId: customers[0].id as string,
  favoriteListItems: productsOfCollection(collection)
    .slice(0, 5)
    .map((product) => product.id),
});

const state = memory(() => ({
  lists: [listOf('1', 'Weekly order', 'best-sellers'), listOf('2', 'Curry night', 'thai-kitchen')],
}));

export const favouriteListsOf = ({ id }: Customer) =>
  state.lists.filter(({ customerId }) => customerId === id);

export const favourites: Service = {
  graphql: [
    {
      endpoints: ['marketplace'],
      schema: `
        type FavouriteListProductIds { id: ID!, name: String!, favoriteListItems: [String!]! }
        extend type Query { favoriteListsGetProductIds: [FavouriteListProductIds!]! }
      `,
      resolvers: {
        favoriteListsGetProductIds: (_: object, request) => favouriteListsOf(requireCustomer(request)),
      },
    },
  ],
};
