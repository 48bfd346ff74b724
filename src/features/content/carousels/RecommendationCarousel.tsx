import { StyleSheet, View } from 'react-native';
import type { CarouselContract } from '@/clients/library/pageStructure/contracts';
import * as flags from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { ownValue } from '@/core/ownValue';
import { selectLastRead } from '@/core/records';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { spaces } from '@/design/tokens/spaces';
import { SearchRecommendationList } from '@/features/recommendations/components/SearchRecommendationList';
import {
  selectHasFreshFood,
  selectHasHomeRecommendation,
  selectHasTopPicks,
} from '@/features/recommendations/selectors';
import { type Recommendation, RecommendationDetailType as Type } from '@/features/recommendations/types';
import { useMaySeeRecommendations } from './carouselProducts';
import { CAROUSEL_TYPE } from './constants';
import { RecommendationsSkeletonLoader } from './skeletons';
import { useCarouselPlace } from './useCarouselPlace';

const LISTS = {
  [CAROUSEL_TYPE.RECOMMENDATION_V2]: {
    type: Type.HOME,
    accessibilityID: undefined,
    selectIsPresent: selectHasHomeRecommendation,
    diversifyFlag: flags.ENABLE_HOME_RECOMMENDATIONS_DIVERSIFY_RESULTS,
  },
  [CAROUSEL_TYPE.TOP_PICKS_RECOMMENDATION]: {
    type: Type.TOPPICKS,
    accessibilityID: 'home_top_picks_recommended_products_list',
    selectIsPresent: selectHasTopPicks,
    diversifyFlag: flags.ENABLE_TOP_PICKS_RECOMMENDATIONS_DIVERSIFY_RESULTS,
  },
  [CAROUSEL_TYPE.FRESH_FOOD]: {
    type: Type.FRESHFOOD,
    accessibilityID: 'fresh_food_recommended_products_list',
    selectIsPresent: selectHasFreshFood,
    diversifyFlag: flags.ENABLE_FRESH_FOOD_RECOMMENDATIONS_DIVERSIFY_RESULTS,
  },
} as const;

export const recommendationListOf = (carouselType: string) => ownValue(LISTS, carouselType);

type Props = {
  list: (typeof LISTS)[keyof typeof LISTS];
  data: CarouselContract;
  index: number;
  /** The home page's recommendations, which this carousel has loaded itself. */
  ownList: Recommendation;
  load: { hasAnswered: boolean; hasFailed: boolean; retry: () => void };
};

/** Renders a list of personal recommendations, or a skeleton until the list is loaded. */
export function RecommendationCarousel({ list, data, index, ownList, load }: Props) {
  const { type } = list;
  const isLazy = useFeatureToggle(flags.RECOMMENDATION_CAROUSEL_LAZY_LOADING_ENABLED);
  const isDiversifyResult = useFeatureToggle(list.diversifyFlag);
  const isInStore = useAppSelector(list.selectIsPresent);
  const isFreshFoodDue = progressOf(useAppSelector(selectLastRead('fresh food'))).isLoading;
  const maySee = useMaySeeRecommendations();
  const { pageName } = useCarouselPlace(data, index).facts;
  const hasOwnList = isLazy && type === Type.HOME;
  if (type === Type.HOME && !maySee) return null;

  if (hasOwnList ? ownList.totalCount === 0 : !isInStore) {
    const skeleton = (
      <View style={styles.carousel}>
        <RecommendationsSkeletonLoader title={data.title} onRetry={load.hasFailed ? load.retry : undefined} />
      </View>
    );
    // Shows the skeleton while the screen loads the fresh-food list. This carousel does not load that list itself.
    if (type === Type.FRESHFOOD) return isFreshFoodDue ? skeleton : null;
    return load.hasFailed || (isLazy && !load.hasAnswered) ? skeleton : null;
  }
  return (
    <View style={styles.carousel}>
      <SearchRecommendationList
        type={type}
        accessibilityID={list.accessibilityID}
        title={data.title}
        analyticsName={data.analyticsName}
        carouselIndex={index}
        isDiversifyResult={isDiversifyResult}
        homeRecommendationForYou={hasOwnList ? ownList : undefined}
        {...(type === Type.FRESHFOOD
          ? { currentPage: pageName }
          : { fixed: data.fixed, boostedScore: data.boostedScore, originalPosition: data.position })}
      />
    </View>
  );
}

/** Each carousel has this margin, so that the first carousel does not touch the banner before it. */
const styles = StyleSheet.create({ carousel: { marginTop: spaces.tds_global_space_8 } });
