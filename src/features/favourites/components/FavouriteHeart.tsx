import { useTranslation } from 'react-i18next';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { HeartFilledIcon, HeartOutlinedIcon } from '@/icons';
import { useFavouriteLists } from '../hooks/listHooks';
import { getInclusiveFavouritesLists } from '../lists';

/** The heart is filled if the product is in at least one list. */
export function FavouriteHeart({ product, onPress }: { product: { id: string }; onPress: () => void }) {
  const { t } = useTranslation();
  const isSaved = getInclusiveFavouritesLists(useFavouriteLists(), product).length > 0;
  const Heart = isSaved ? HeartFilledIcon : HeartOutlinedIcon;
  return (
    <IconButton
      accessibilityId={isSaved ? 'favourite_heart_filled_icon' : 'favourite_heart_unfilled_icon'}
      aria-label={t('favourites.label.addProductToList')}
      hitSlop={spaces.tds_global_space_12}
      icon={<Heart color={colors.tds_global_color_black} />}
      onPress={onPress}
    />
  );
}
