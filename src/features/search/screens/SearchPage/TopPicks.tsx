import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import {
  ENABLE_TOP_PICKS_RECOMMENDATIONS_DIVERSIFY_RESULTS,
  RECOMMENDATION_CAROUSEL_LAZY_LOADING_ENABLED,
  SHOPPING_ON_DEMAND_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { selectLastRead } from '@/core/records';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { useVisit } from '@/core/visit';
import { InViewContext } from '@/design/components/InView';
import { selectAccountCustomerId } from '@/features/account/selectors';
import { selectIsExpressMode } from '@/features/app/selectors';
import { RecommendationsSkeletonLoader } from '@/features/content/carousels/skeletons';
import { selectMultiStoreStoreCodesAsString } from '@/features/location/selectors';
import {
  clearTopPicksRecommendationAction,
  getTopPicksRecommendationAction,
} from '@/features/recommendations/actions';
import { SearchRecommendationList } from '@/features/recommendations/components/SearchRecommendationList';
import { getTopPicksRecommendationSelector } from '@/features/recommendations/selectors';
import { RecommendationDetailType } from '@/features/recommendations/types';
import { useLanguage } from '@/localisation/locale';
import { currentState, dispatchAll } from '../../connectors';
import { SEARCH_ANALYTIC_NAME } from '../../constants';

/** The customer, stores, language and visit for which this panel last requested the top picks. */
let asked: { shopper: string; visit: number } | undefined;

function loadTopPicks(shopper: string, visit: number, isExpressMode: boolean) {
  const before = asked ?? { shopper, visit };
  asked = { shopper, visit };
  if (before.shopper !== shopper) dispatchAll(clearTopPicksRecommendationAction());
  if (before.visit !== visit || !getTopPicksRecommendationSelector(currentState()).products?.length)
    dispatchAll(getTopPicksRecommendationAction({ page: 1, ...(isExpressMode && { isExpressMode }) }));
}

export function TopPicks({ pageName }: { pageName: string }) {
  const { t } = useTranslation();
  const enableInView = useIsFocused();
  const isLazy = useFeatureToggle(RECOMMENDATION_CAROUSEL_LAZY_LOADING_ENABLED);
  const isDiversifyResult = useFeatureToggle(ENABLE_TOP_PICKS_RECOMMENDATIONS_DIVERSIFY_RESULTS);
  const isExpressMode = useAppSelector(
    (state) => selectIsExpressMode(state) && getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED),
  );
  const storeCodes = useAppSelector(selectMultiStoreStoreCodesAsString);
  const language = useLanguage();
  const visit = useVisit();
  const customerId = useAppSelector(selectAccountCustomerId);
  const hasProducts = useAppSelector((state) => !!getTopPicksRecommendationSelector(state).products?.length);
  const { isLoading } = progressOf(useAppSelector(selectLastRead('top picks')));
  const analyticsName = useAppSelector((state) => state.search.data.topPicksForYouAnalyticName);
  const title = t('recommendations.label.topPicksForYou');

  useEffect(() => {
    if (storeCodes && (isLazy || isExpressMode))
      loadTopPicks(`${storeCodes} ${language} ${customerId ?? ''}`, visit, isExpressMode);
    // In express mode, clears the top picks when the panel closes, so that no other screen shows them.
    return () => dispatchAll(isExpressMode && clearTopPicksRecommendationAction());
  }, [storeCodes, language, customerId, isExpressMode, isLazy, visit]);

  if (isLazy && !hasProducts) return isLoading ? <RecommendationsSkeletonLoader title={title} /> : null;
  return (
    <InViewContext value={{ enableInView }}>
      <SearchRecommendationList
        type={RecommendationDetailType.SEARCHSTARTTOPPICKS}
        title={title}
        carouselIndex={0}
        currentPage={pageName}
        analyticsName={analyticsName || SEARCH_ANALYTIC_NAME.TOP_PICKS}
        accessibilityID="search_start_top_picks_recommended_products_list"
        isDiversifyResult={isDiversifyResult}
      />
    </InViewContext>
  );
}
