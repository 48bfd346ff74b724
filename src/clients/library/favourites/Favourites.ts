import type { ApolloClient } from '@apollo/client';
import { queryLookUp } from '../request';
import { GET_FAVOURITE_LISTS_WITH_PRODUCT_IDS } from './documents';

export type FavouriteListWithProductIds = { id: string; name: string; favoriteListItems: string[] };

export class Favourites {
  constructor(private readonly client: ApolloClient) {}

  /** Of a customer without lists the service may send none at all. */
  async getFavouriteListsWithProductIds() {
    const data = await queryLookUp<{ favoriteListsGetProductIds: FavouriteListWithProductIds[] | null }>(
      this.client,
      GET_FAVOURITE_LISTS_WITH_PRODUCT_IDS,
    );
    return data?.favoriteListsGetProductIds ?? [];
  }
}
