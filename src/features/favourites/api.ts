import { SEND_AND_CHECK } from '@/clients/graphql/sendOnce';
import { appSdkClient } from '@/clients/library/appSdkClient';
import { mutatePart, queryLookUp, queryPart, required } from '@/clients/library/request';
import { apolloClient } from '@/clients/registry';
import {
  ENABLE_3P_OWNFLEET,
  ENABLE_ADVANCED_PROMOTION,
  SHOPPING_ENABLE_FAVOURITE_LIST_IMPROVEMENT,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import type { RootState } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectMultiStoreSelectedStoreCode, selectMultiStoreStoreCodes } from '@/features/location/selectors';
import { currentLanguage } from '@/localisation/translator';
import { DefaultFavoriteListAdapter, FavouriteListWithProductIdsAdapter } from './adapters';
import * as documents from './documents';
import { normalizeFavoriteList } from './lists';
import type { FavouriteListLite, FavouriteShoppingList, ServiceList } from './types';

/**
 * Collects the settings and the customer's data that the requests need. Each saga calls this function once, when the saga
 * starts.
 */
export const callerOf = (state: RootState) => ({
  areIdsOnly: getFeatureToggle(SHOPPING_ENABLE_FAVOURITE_LIST_IMPROVEMENT),
  common: {
    accessToken: selectAccountAccessToken(state),
    isEnableAdvancedPromotion: getFeatureToggle(ENABLE_ADVANCED_PROMOTION),
    lang: currentLanguage(),
  },
  stores: {
    // An empty string if no store delivers to the customer. The service requires this field, but also accepts an empty string.
    storeCode: selectMultiStoreSelectedStoreCode(state) ?? '',
    storeCodes: getFeatureToggle(ENABLE_3P_OWNFLEET) ? selectMultiStoreStoreCodes(state) : [],
  },
});

export type Caller = ReturnType<typeof callerOf>;

const complete = (list?: ServiceList | null) => required(normalizeFavoriteList(list));
const allComplete = (lists: ServiceList[]) => lists.flatMap((list) => normalizeFavoriteList(list) ?? []);

export async function fetchLists({ areIdsOnly, common, stores }: Caller): Promise<FavouriteListLite[]> {
  if (areIdsOnly) {
    const lists = await appSdkClient.shop.favourites.getFavouriteListsWithProductIds();
    return lists.map((list) => new FavouriteListWithProductIdsAdapter(list).adapt());
  }
  const data = await queryLookUp<{ favoriteListsGetAll: ServiceList[] | null }>(
    apolloClient,
    documents.GET_FAVOURITE_LIST_V2,
    { ...common, ...stores },
  );
  return allComplete(data?.favoriteListsGetAll ?? []);
}

export const fetchList = ({ common, stores }: Caller, favoriteListId: string) =>
  queryPart<ServiceList>(apolloClient, documents.GET_FAVOURITE_V2, {
    ...common,
    ...stores,
    favoriteListId,
  }).then(complete);

export async function createList({ common }: Caller, favoriteListName: string) {
  const { data } = await apolloClient.mutate({
    mutation: documents.CREATE_FAVOURITE_LIST_V2,
    variables: { ...common, favoriteListName, favoriteListItems: [] },
    context: SEND_AND_CHECK,
  });
  return normalizeFavoriteList(
    (data as { favoriteListCreate?: ServiceList | null } | undefined)?.favoriteListCreate,
  );
}

export const replaceList = (
  { common, stores: { storeCode, storeCodes } }: Caller,
  list: FavouriteShoppingList,
) =>
  mutatePart<ServiceList>(apolloClient, documents.UPDATE_FAVOURITE_LIST_V2, {
    ...common,
    favoriteListId: list.id,
    favoriteListName: list.name,
    favoriteListItems: list.shoppingListItems.map(({ product, quantity }) => ({
      productId: getProductIdWithoutPrefix(product.id),
      quantity,
    })),
    storeCodes: storeCodes.length === 0 && storeCode ? [storeCode] : storeCodes,
  }).then(complete);

/** Returns whether the list was deleted. */
export async function removeList({ common: { accessToken } }: Caller, favoriteListId: string) {
  const { data } = await apolloClient.mutate({
    mutation: documents.DELETE_FAVOURITE_LIST_V2,
    variables: { accessToken, favoriteListId },
    context: SEND_AND_CHECK,
  });
  return Boolean((data as { favoriteListRemove?: unknown } | undefined)?.favoriteListRemove);
}

/** Adds the product to the given lists and removes the product from all other lists. Returns all lists of the customer. */
export async function setListsOfProduct(
  { areIdsOnly, common, stores }: Caller,
  productId: string,
  favoriteListsToBeAdded: string[],
): Promise<FavouriteListLite[]> {
  const lists = await mutatePart<(ServiceList & { favoriteListItems: { id: string }[] })[]>(
    apolloClient,
    documents.UPDATE_MULTIPLE_FAVOURITE_LIST_V2(areIdsOnly),
    { ...common, ...stores, productId, favoriteListsToBeAdded },
  );
  return areIdsOnly ? lists.map((list) => new DefaultFavoriteListAdapter(list).adapt()) : allComplete(lists);
}
