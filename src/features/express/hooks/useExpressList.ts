import { useEffect, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { SHOPPING_ENABLE_ALCOHOL_CATEGORY_FOR_ALL_USERS } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectIsExpressMode } from '@/features/app/selectors';
import { selectUserAlcoholExpiryDate } from '@/features/membership/selectors';
import { selectEffectiveStores } from '@/features/search/selectors';
import { useLanguage } from '@/localisation/locale';
import { createExpressPager, type ExpressList } from '../expressList';

/** `list` is absent until the first page has come, and again when the shopper, the stores or the language change. */
export function useExpressList() {
  const token = useAppSelector(selectAccountAccessToken);
  const storeCodes = useAppSelector(selectEffectiveStores, shallowEqual);
  const alcoholExpiryDate = useAppSelector(selectUserAlcoholExpiryDate);
  const allowAlcohol = useFeatureToggle(SHOPPING_ENABLE_ALCOHOL_CATEGORY_FOR_ALL_USERS);
  const language = useLanguage();
  const isExpressMode = useAppSelector(selectIsExpressMode);
  const [list, setList] = useState<ExpressList>();
  const pager = useRef<ReturnType<typeof createExpressPager>>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the products come in the language in use
  useEffect(() => {
    // On the way out the regular stores are back a moment before the screen has gone.
    if (!isExpressMode) return;
    const current = createExpressPager({ token, storeCodes, allowAlcohol, alcoholExpiryDate }, setList);
    pager.current = current;
    current.loadMore();
    return () => {
      current.stop();
      setList(undefined);
    };
  }, [token, storeCodes, allowAlcohol, alcoholExpiryDate, language, isExpressMode]);

  return { list, loadMore: () => pager.current?.loadMore() };
}
