import type { ApolloClient } from '@apollo/client';
import { queryField } from '../request';
import { GET_FAVOURITE_LISTS_WITH_PRODUCT_IDS } from './documents';

export type FavouriteListWithProductIds = { id: string; name: string; favoriteListItems: string[] };

export class Favourites {
  constructor(private readonly client: ApolloClient) {}

  getFavouriteListsWithProductIds() {
    return queryField<FavouriteListWithProductIds[]>(this.client, GET_FAVOURITE_LISTS_WITH_PRODUCT_IDS);
  }
}
