import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { LazyAddToFavouriteModals } from '../components/LazyAddToFavouriteModals';
import { getInclusiveFavouritesLists } from '../lists';
import { useFavouriteLists } from './listHooks';
import { useModalQueue } from './useModalQueue';

type Page = {
  product?: { id: string };
  navigation: AppNavigation;
  isPopup: boolean;
  /** Runs a step that opens another screen. */
  leave: (step: () => void) => void;
};

const OVER_SHEET_OPACITY = 0.8;

/** The product page's heart. */
export function useFavouriteModals({ product, navigation, isPopup, leave }: Page) {
  const isSignedIn = useAppSelector((state) => Boolean(selectAccountAccessToken(state)));
  const lists = useFavouriteLists();
  const inclusiveLists = getInclusiveFavouritesLists(lists, product);
  const { queue, wasUsed, start } = useModalQueue();

  return {
    inclusiveLists,
    onFavouriteButtonPress: () =>
      isSignedIn ? start() : leave(() => navigation.navigate(Routes.Favourites)),
    addToFavouriteModals: wasUsed && (
      <LazyAddToFavouriteModals
        {...queue}
        product={product}
        inclusiveLists={inclusiveLists}
        backgroundOpacity={isPopup ? OVER_SHEET_OPACITY : undefined}
      />
    ),
  };
}
