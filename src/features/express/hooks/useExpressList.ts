import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { SHOPPING_ENABLE_ALCOHOL_CATEGORY_FOR_ALL_USERS } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { usePagedList } from '@/core/usePagedList';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectIsExpressMode } from '@/features/app/selectors';
import { selectUserAlcoholExpiryDate } from '@/features/membership/selectors';
import { selectEffectiveStores } from '@/features/search/selectors';
import { expressPages } from '../expressList';

/**
 * Loads the product list of the express shop. `list` is undefined until the first page is loaded, and again after the customer
 * or the stores change.
 */
export function useExpressList() {
  const token = useAppSelector(selectAccountAccessToken);
  const storeCodes = useAppSelector(selectEffectiveStores, shallowEqual);
  const alcoholExpiryDate = useAppSelector(selectUserAlcoholExpiryDate);
  const allowAlcohol = useFeatureToggle(SHOPPING_ENABLE_ALCOHOL_CATEGORY_FOR_ALL_USERS);
  const isExpressMode = useAppSelector(selectIsExpressMode);
  const shopper = { token, storeCodes, allowAlcohol, alcoholExpiryDate };

  // Keeps the list while the express mode is off, for example because a link has opened a page of the regular shop.
  const listKey = isExpressMode ? JSON.stringify(shopper) : undefined;
  const [own, setOwn] = useState({ listKey, shopper });
  if (listKey && listKey !== own.listKey) setOwn({ listKey, shopper });
  const { rows, page, hasMore, ...paging } = usePagedList(own.listKey, () => expressPages(own.shopper));
  return { list: page > 0 ? { products: rows, hasMore } : undefined, ...paging };
}
