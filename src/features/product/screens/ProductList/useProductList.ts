import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { useReloadOnVisit } from '@/core/useLoadWhen';
import { selectMultiStoreError, selectMultiStoreStoreCodes } from '@/features/location/selectors';
import { useLanguage } from '@/localisation/locale';
import { getProductListAction, resetProductListAction, setProductListAction } from '../../actions';
import { selectProductList } from '../../selectors';

/**
 * Returns the product list of a screen. The Redux store contains only the list of the visible screen. A covered screen keeps a
 * copy of its list, and puts the copy back into the Redux store when the screen is visible again.
 */
export function useProductList(listKey?: string) {
  const { dispatch, getState } = useStore<RootState>();
  const isFocused = useIsFocused();
  const held = useAppSelector(selectProductList);
  const area = useAppSelector(
    (state) => selectMultiStoreError(state) || selectMultiStoreStoreCodes(state).join(),
  );
  const language = useLanguage();
  const wanted = listKey && area ? `${listKey} ${area} ${language}` : undefined;
  const startedAs = useRef<string>(undefined);
  const [own, setOwn] = useState<typeof held>();
  const isHeld = !!listKey && held.categoryId === listKey;
  if (isHeld && held !== own) setOwn(held);
  const list = isHeld ? held : own;

  function request(refresh: boolean) {
    if (listKey) dispatch(getProductListAction({ categoryId: listKey, refresh }));
  }

  function startAfresh() {
    setOwn(undefined);
    dispatch(resetProductListAction());
    request(true);
  }

  const enter = useEffectEvent(() => {
    const isKept = isHeld || (own && !own.isRefreshing);
    if (startedAs.current !== wanted || !isKept) startAfresh();
    else if (own && !isHeld) dispatch(setProductListAction(own));
    startedAs.current = wanted;
  });
  useEffect(() => {
    if (isFocused && wanted) enter();
  }, [isFocused, wanted]);

  useReloadOnVisit(
    () => getProductListAction({ categoryId: listKey ?? '', refresh: true, keepsPlace: true }),
    wanted,
  );

  const leave = useEffectEvent(() => {
    if (selectProductList(getState()).categoryId === listKey) dispatch(resetProductListAction());
  });
  useEffect(() => () => leave(), []);

  const hasNextPage = !!list?.pageInfo?.hasNextPage;
  return {
    products: list?.list ?? [],
    isLoading: !!listKey && (!list || !!list.isRefreshing),
    isLoadingNextPage: !!list?.isLoadingNextPage,
    hasFailed: !!list?.hasFailed,
    hasNextPage,
    startAfresh,
    refresh: () => request(true),
    loadMore: () => request(!hasNextPage),
  };
}
