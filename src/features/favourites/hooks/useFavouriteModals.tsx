import { useEffect } from 'react';
import { SHOPPING_ENABLE_STICKY_CTA_PDP } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { useSteadyCallback } from '@/core/useSteadyCallback';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { FavouriteHeart } from '../components/FavouriteHeart';
import { LazyAddToFavouriteModals } from '../components/LazyAddToFavouriteModals';
import { getInclusiveFavouritesLists } from '../lists';
import { useFavouriteLists } from './listHooks';
import { useModalQueue } from './useModalQueue';

type Page = {
  product?: { id: string };
  navigation: AppNavigation;
  isPopup: boolean;
  /** Runs `step`, which opens another screen. If the product is in a sheet, the sheet closes first. */
  leave: (step: () => void) => void;
};

const OVER_SHEET_OPACITY = 0.8;

/**
 * Returns the press handler of the product page's heart, and the sheets that the heart opens. On a screen without the sticky
 * bar of buttons, this hook also puts the heart into the header.
 */
export function useFavouriteModals({ product, navigation, isPopup, leave }: Page) {
  const isSignedIn = useAppSelector((state) => Boolean(selectAccountAccessToken(state)));
  const lists = useFavouriteLists();
  const inclusiveLists = getInclusiveFavouritesLists(lists, product);
  const { queue, wasUsed, start } = useModalQueue();

  const onFavouriteButtonPress = useSteadyCallback(() =>
    isSignedIn ? start() : leave(() => navigation.navigate(Routes.Favourites)),
  );

  const hasHeaderHeart = !useFeatureToggle(SHOPPING_ENABLE_STICKY_CTA_PDP) && !isPopup;
  const id = product?.id ?? '';
  useEffect(() => {
    if (hasHeaderHeart)
      navigation.setOptions({
        headerRight: () => <FavouriteHeart product={{ id }} onPress={onFavouriteButtonPress} />,
      });
  }, [hasHeaderHeart, navigation, id, onFavouriteButtonPress]);

  return {
    inclusiveLists,
    onFavouriteButtonPress,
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
