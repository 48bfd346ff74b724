import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { useAppSelector } from '@/core/storeHooks';
import { useSteadyCallback } from '@/core/useSteadyCallback';
import { spaces } from '@/design/tokens/spaces';
import { usePartnerLink } from '@/features/account/partner/usePartnerLink';
import { CategoryCarousel } from '@/features/catalogue/components/CategoryCarousel';
import { Section } from '@/features/catalogue/components/Section';
import { useCategories } from '@/features/catalogue/hooks/useCategories';
import { useCategoryScrollAnalytics } from '@/features/catalogue/hooks/useCategoryScrollAnalytics';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { useSuggestedList } from '@/features/recommendations/hooks/useSuggestedList';
import type { AppNavigation } from '@/navigation/types';
import { CATEGORY_SOURCE_EVENTS } from '@/tracking/events';
import { openCategoryTile } from './openCategoryTile';

type Props = { loading?: boolean; positionOnPage?: number };

/** Renders the shop's top-level categories. They come from the home page's data, even if another page displays them. */
export function CategoryCarouselSection({ loading = false, positionOnPage }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const routeName = useRoute().name;
  const { filteredNonHiddenCategoriesList } = useCategories();
  const { onScrollStart } = useCategoryScrollAnalytics(positionOnPage);
  const { openSuggestedListWebView } = useSuggestedList(navigation);
  const tovakCard = useAppSelector((state) => selectDefaultTovakMemberCard(state)?.cardNumber ?? '');
  const { openPartnerPage, partnerPopups } = usePartnerLink(navigation, tovakCard);
  const page = {
    navigation,
    routeName,
    positionOnPage,
    tovakCard,
    openSuggestedListWebView,
    openPartnerPage,
  };

  const press = useSteadyCallback((category: CategoriesContract, index: number) =>
    openCategoryTile({ ...page, category, index }),
  );
  const trackScroll = useSteadyCallback(() => onScrollStart(CATEGORY_SOURCE_EVENTS.TIER_1));

  return (
    <>
      <Section
        containerStyle={styles.section}
        content={
          <CategoryCarousel
            categoriesList={filteredNonHiddenCategoriesList}
            loading={loading}
            onPressCategoryItem={press}
            onScrollStart={trackScroll}
          />
        }
      />
      {partnerPopups}
    </>
  );
}

const styles = StyleSheet.create({ section: { paddingVertical: spaces.tds_global_space_8 } });
