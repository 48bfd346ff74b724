import { useTranslation } from 'react-i18next';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { getFirebaseRemoteConfigValue } from '@/configuration/flags/getFeatureToggle';
import { APP_TOVAK_MAIL_URL } from '@/configuration/flags/valueKeys';
import { useAppSelector } from '@/core/storeHooks';
import { HorizontalScrollList } from '@/design/molecules/HorizontalScrollList';
import { spaces } from '@/design/tokens/spaces';
import { Routes } from '@/navigation/routes';
import { CAROUSEL_ITEM } from '../metrics';
import { CategoryCarouselItem, CategoryCarouselItemSkeleton } from './items/CategoryCarouselItem';

type Props = {
  categoriesList: readonly CategoriesContract[];
  onPressCategoryItem: (category: CategoriesContract, index: number) => void;
  loading?: boolean;
  onScrollStart?: () => void;
};

/** The top-level categories in two rows that scroll horizontally. */
export function CategoryCarousel({ categoriesList, onPressCategoryItem, loading, onScrollStart }: Props) {
  const { t } = useTranslation();
  const tovakMailUrl = useAppSelector(() => getFirebaseRemoteConfigValue(APP_TOVAK_MAIL_URL)?.asString());
  return (
    <HorizontalScrollList
      data={categoriesList}
      itemWidth={CAROUSEL_ITEM.ITEM_WIDTH}
      itemHeight={CAROUSEL_ITEM.ITEM_HEIGHT}
      itemsSpacingHorizontal={spaces.tds_global_space_8}
      itemsSpacingVertical={spaces.tds_global_space_8}
      horizontalSpace={spaces.tds_global_space_12}
      itemSkeleton={<CategoryCarouselItemSkeleton />}
      loading={loading}
      onScrollStart={onScrollStart}
      renderItem={(item, index) => (
        <CategoryCarouselItem
          item={item}
          index={index}
          onPress={onPressCategoryItem}
          tovakMailUrl={tovakMailUrl}
          toolTipText={item.slug === Routes.SuggestedList ? t('suggestedList.iconToolTip') : ''}
        />
      )}
    />
  );
}
