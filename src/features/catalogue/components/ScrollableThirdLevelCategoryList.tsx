import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { Rows } from '@/design/lists/Rows';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { setCategoryTierSourceEvent, setEventDataAction } from '@/features/search/actions';
import { SEARCH_PERFORM_SOURCE_EVENT } from '@/features/search/constants';
import { CATEGORY_SOURCE_EVENTS } from '@/tracking/events';
import { dispatchSearchByCategory, personaliseForMember } from '../categoryNavigation';
import { useCategoryScrollAnalytics } from '../hooks/useCategoryScrollAnalytics';
import { useTrackCategoryNavigation } from '../hooks/useTrackCategoryNavigation';
import { CHIP_WIDTH, FIRST_CHIP_WIDTH, ThirdLevelCategoryItem } from './items/ThirdLevelCategoryItem';

const GAP = spaces.tds_global_space_8;
const { TIER_2, TIER_3 } = CATEGORY_SOURCE_EVENTS;

type Props = {
  categoryData: CategoriesContract;
  onChangeCategory: (category: CategoriesContract) => void;
  defaultSelectedCategorySlug?: string;
  pageName?: string;
};

/**
 * A row of chips: one for the category and one for each of its children. A press on a chip lists the products of its category
 * on the same screen.
 */
export function ScrollableThirdLevelCategoryList(props: Props) {
  // The key resets the selected chip when the open screen gets new route parameters.
  return <Chips key={`${props.categoryData.categoryId} ${props.defaultSelectedCategorySlug}`} {...props} />;
}

function Chips({ categoryData, onChangeCategory, defaultSelectedCategorySlug, pageName }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const trackNavigation = useTrackCategoryNavigation();
  const { onScrollStart } = useCategoryScrollAnalytics();
  const row = useRef<ScrollView>(null);
  const [selectedSlug, setSelectedSlug] = useState(defaultSelectedCategorySlug);
  const items = [categoryData, ...(categoryData.children ?? [])];
  const selectedIndex = items.findIndex(({ slug }) => slug === selectedSlug);

  const scrollTo = (index: number) =>
    row.current?.scrollTo({ x: index > 0 ? FIRST_CHIP_WIDTH + GAP + (index - 1) * (CHIP_WIDTH + GAP) : 0 });

  function choose(category: CategoriesContract, indexClicked: number) {
    if (category.slug === selectedSlug) return;
    const sourceEvent = indexClicked === 0 ? TIER_2 : TIER_3;
    personaliseForMember();
    dispatch(setEventDataAction({ sourceEvent: SEARCH_PERFORM_SOURCE_EVENT.CATEGORY_SEARCH }));
    setSelectedSlug(category.slug);
    scrollTo(indexClicked);
    dispatch(setCategoryTierSourceEvent(sourceEvent));
    dispatchSearchByCategory(category);
    onChangeCategory(category);
    trackNavigation(category, { sourceEvent, pageName, indexClicked });
  }

  return (
    <ScrollView
      ref={row}
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => scrollTo(selectedIndex)}
      onScroll={() => onScrollStart(TIER_3, pageName)}
      scrollEventThrottle={100}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      <Rows of={items} keyOf={(category) => category.slug}>
        {(category, index) => (
          <ThirdLevelCategoryItem
            imageUrl={category.imageUrl}
            title={`${index === 0 ? t('search.label.seeAllIn') : ''}${category.title ?? ''}`}
            isSelected={index === selectedIndex}
            isFirstItem={index === 0}
            onCategoryPress={() => choose(category, index)}
          />
        )}
      </Rows>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, backgroundColor: colors.tds_global_color_white },
  chips: { gap: GAP, paddingRight: GAP, paddingBottom: spaces.tds_global_space_12 },
});
