import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import {
  BASKET_REDEEM_PROMOTION_ENABLED,
  BC_ENABLE_BASKET_LIGHT,
  SHOW_ESTIMATED_POINTS_FEATURE_FLAG,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { accessibility } from '@/design/accessibility';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { getPromotionSuggestionLiteAction } from '@/features/loyalty/actions';
import { EstimatedPointsInfoBottomSheet } from '@/features/loyalty/promotions/basket/EstimatedPointsInfoBottomSheet';
import { PromotionProgressBarCard } from '@/features/loyalty/promotions/basket/PromotionProgressBarCard';
import { RedeemCode } from '@/features/loyalty/promotions/basket/RedeemCode';
import { selectHasDefaultTovakMemberCard } from '@/features/membership/selectors';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents, TrackEventType } from '@/tracking/events';
import { basketMayHaveChangedAction } from '../../actions';
import { useBasket } from '../../storedBasket';
import { CheckoutSummaryItem } from './CheckoutSummaryItem';
import type { CheckoutSummaryProps } from './types';

/** The top of the basket's summary: points promotions, the form for an e-code, and the points that the customer will get. */
export function LoyaltyBlock({ estimatedPoints = 0, isPriceLoading }: CheckoutSummaryProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { promotionSuggestions, estimatedPointsDetails } = useBasket().basket;
  const takesCodes = useFeatureToggle(BASKET_REDEEM_PROMOTION_ENABLED);
  const isLite = useFeatureToggle(BC_ENABLE_BASKET_LIGHT);
  const showsEstimate = useFeatureToggle(SHOW_ESTIMATED_POINTS_FEATURE_FLAG);
  const hasCard = useAppSelector(selectHasDefaultTovakMemberCard);
  const [isExplained, setExplained] = useState(false);

  function explain() {
    dispatch(
      trackEventAction({
        name: AnalyticEvents.QOR_POINT_ESTIMATE,
        dict: { eventType: TrackEventType.CLICK },
      }),
    );
    setExplained(true);
  }

  /** Reloads the basket, because the e-code may have given the customer points to pay with. */
  function onCodeRedeemed() {
    dispatch(basketMayHaveChangedAction());
    if (isLite) dispatch(getPromotionSuggestionLiteAction(true));
  }

  return (
    <>
      <PromotionProgressBarCard
        promotionSuggestions={
          promotionSuggestions?.find(({ basketPromotion }) => basketPromotion)?.promotions
        }
      />
      {takesCodes && (
        <RedeemCode containerStyle={[styles.code, sharedStyles.divider]} onSuccess={onCodeRedeemed} />
      )}
      {showsEstimate && hasCard && estimatedPoints > 0 && (
        <CheckoutSummaryItem
          {...accessibility('basket_estimated_points_summary_section')}
          separator
          title={t('basket.estimatePointsInfoModal.estimateLabel')}
          value={String(estimatedPoints)}
          isPriceLoading={isPriceLoading}
          infoIconAccessibilityTitle="basket_estimated_points_summary_section_info_icon_title"
          onInfoPress={explain}
        />
      )}
      <EstimatedPointsInfoBottomSheet
        visible={isExplained}
        estimatedPointsDetails={estimatedPointsDetails}
        onClose={() => setExplained(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ code: { paddingVertical: spaces.tds_global_space_16 } });
