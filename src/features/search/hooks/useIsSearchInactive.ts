import { useAppSelector } from '@/core/storeHooks';
import { selectIsSearchInactive } from '../selectors';
import { getMinKeywordLength } from '../settings';

export const useIsSearchInactive = () =>
  useAppSelector((state) => selectIsSearchInactive(state, getMinKeywordLength()));
