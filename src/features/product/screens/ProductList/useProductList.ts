import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { selectMultiStoreError, selectMultiStoreStoreCodes } from '@/features/location/selectors';
import { getProductListAction, resetProductListAction } from '../../actions';
import { selectProductList } from '../../selectors';

/** The slice holds the list while its screen is in front, or below the page of one of its products. */
export function useProductList(listKey?: string) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const held = useAppSelector(selectProductList);
  const area = useAppSelector(
    (state) => selectMultiStoreError(state) || selectMultiStoreStoreCodes(state).join(),
  );
  const wanted = listKey && area ? `${listKey} ${area}` : undefined;
  const isOwn = !!listKey && held.categoryId === listKey;
  const keptAs = useRef<string>(undefined);

  function request(refresh: boolean) {
    if (listKey) dispatch(getProductListAction({ categoryId: listKey, refresh }));
  }

  function startAfresh() {
    dispatch(resetProductListAction());
    request(true);
  }

  const enter = useEffectEvent(() => {
    if (keptAs.current !== wanted || !isOwn) startAfresh();
    keptAs.current = undefined;
  });
  useEffect(() => {
    if (!isFocused || !wanted) return;
    enter();
    return () => {
      if (!keptAs.current) dispatch(resetProductListAction());
    };
  }, [isFocused, wanted, dispatch]);

  const hasNextPage = isOwn && !!held.pageInfo?.hasNextPage;
  return {
    products: isOwn ? held.list : [],
    isLoading: !!listKey && !isOwn,
    isLoadingNextPage: held.isLoadingNextPage,
    hasFailed: isOwn && !!held.hasFailed,
    hasNextPage,
    startAfresh,
    refresh: () => request(true),
    loadMore: () => request(!hasNextPage),
    keepForReturn() {
      keptAs.current = wanted;
    },
  };
}
