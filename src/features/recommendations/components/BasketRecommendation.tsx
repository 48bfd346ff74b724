import { useIsFocused } from '@react-navigation/native';
import { RECOMMENDATION_NEW_ENDPOINT } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { selectLastRead } from '@/core/records';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { useLoadWhen } from '@/core/useLoadWhen';
import { InViewContext } from '@/design/components/InView';
import { selectAccountAccessToken } from '@/features/account/selectors';
import {
  selectMultiStoreStoreCodesAsString,
  selectMultiStoreSubdistrict,
} from '@/features/location/selectors';
import { getBasketRecommendationAction } from '../actions';
import { RecommendationDetailType } from '../types';
import { SearchRecommendationList } from './SearchRecommendationList';

export function BasketRecommendation() {
  const enableInView = useIsFocused();
  const hasEndpoint = useFeatureToggle(RECOMMENDATION_NEW_ENDPOINT);
  const storeCodes = useAppSelector(selectMultiStoreStoreCodesAsString);
  const token = useAppSelector(selectAccountAccessToken);
  const subdistrict = useAppSelector(selectMultiStoreSubdistrict);
  // Loads the recommendations again when the delivery area changes, because a change of the area clears them.
  useLoadWhen(hasEndpoint && storeCodes && token, () => getBasketRecommendationAction({ page: 1 }), [
    storeCodes,
    subdistrict,
  ]);

  const { isLoading } = progressOf(useAppSelector(selectLastRead('basket recommendations')));

  return (
    <InViewContext value={{ enableInView }}>
      <SearchRecommendationList
        type={RecommendationDetailType.BASKET_RECOMMENDATION}
        carouselIndex={0}
        isAwaited={hasEndpoint && !!token && isLoading}
      />
    </InViewContext>
  );
}
