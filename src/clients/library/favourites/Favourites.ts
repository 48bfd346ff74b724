import type { ApolloClient } from '@apollo/client';
import { queryLookUp } from '../request';
import { GET_FAVOURITE_LISTS_WITH_PRODUCT_IDS } from './documents';

export type FavouriteListWithProductIds = { id: string; name: string; favoriteListItems: string[] };

export class Favourites {
  constructor(private readonly client: ApolloClient) {}

  /** Returns an empty list if the service sends null, which can happen for a customer without lists. */
  async getFavouriteListsWithProductIds() {
    const data = await queryLookUp<{ favoriteListsGetProductIds: FavouriteListWithProductIds[] | null }>(
      this.client,
      GET_FAVOURITE_LISTS_WITH_PRODUCT_IDS,
    );
    return data?.favoriteListsGetProductIds ?? [];
  }
}
