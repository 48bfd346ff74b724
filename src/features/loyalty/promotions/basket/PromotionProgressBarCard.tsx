/*
 * Shows the promotions meant for the basket page, with a link to the full list, and requests new
 * ones when the basket changes. The cards come in through props, while the request goes through
 * the store: `useFreshSuggestions` dispatches it, and `promotionLoading` switches the section to a
 * skeleton. That hook runs before the early returns, so promotions are requested even while the
 * section renders nothing.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import {
  BC_ENABLE_BASKET_LIGHT,
  LOYALTY_BASKET_QORPOINT_PROMOTION_ENABLE,
  LOYALTY_PROMOTION_SUGGESTION_API_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { Rows } from '@/design/lists/Rows';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { texts } from '@/features/basket/components/textStyles';
import { useBasketPreview } from '@/features/basket/storedBasket';
import type { PromotionSuggestion } from '@/features/basket/types';
import { selectHasDefaultTovakMemberCard } from '@/features/membership/selectors';
import { ChevronRightIcon } from '@/icons';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { getPromotionSuggestionAction, getPromotionSuggestionLiteAction } from '../../actions';
import { Events, trackClick } from '../events';
import { PromotionStatusCard } from './PromotionStatusCard';

/**
 * Waiting time in milliseconds after the latest change. Changes at 0, 40 and 90 ms lead to one
 * request at 190 ms, because each change starts the wait again.
 */
const QUIET_MS = 100;
/**
 * Created once for the module, so that the skeleton receives the same layout object in every
 * render.
 */
const BONES = Array.from({ length: 3 }, () => ({ key: 'line', height: spaces.tds_global_space_12 }));

export const PromotionsSkeletonLoading = () => (
  <CommonSkeletonPlaceholder layout={BONES} containerStyle={styles.bones} />
);

/**
 * Loads the promotions again after the basket has changed. Several quick changes cause only one request. The request is sent
 * even if the customer has left the basket meanwhile.
 */
function useFreshSuggestions() {
  const dispatch = useDispatch();
  const preview = useBasketPreview();
  const isLite = useFeatureToggle(BC_ENABLE_BASKET_LIGHT);
  const isFull = useFeatureToggle(LOYALTY_PROMOTION_SUGGESTION_API_ENABLED);
  // A ref lets the next run of the effect find the timer of the previous one, and setting it does
  // not cause a render.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: loads the promotions again when `preview` changes
  useEffect(() => {
    // The old timer is cleared here and not in a cleanup function, because a cleanup would also
    // run on unmount and cancel the waiting request. The line stands before the toggle check, so
    // that a request still waiting is dropped when both toggles are switched off.
    clearTimeout(timer.current);
    if (!isLite && !isFull) return;
    // The light request wins if both toggles are on. Its argument `true` differs from the
    // promotions screen, which passes `false`.
    timer.current = setTimeout(
      () => dispatch(isLite ? getPromotionSuggestionLiteAction(true) : getPromotionSuggestionAction()),
      QUIET_MS,
    );
  }, [preview, isLite, isFull, dispatch]);
}

function seeMore() {
  trackClick(Events.SEE_MORE_PROMOTIONS_SUGGESTION, {
    sourceEvent: Events.BASKET_SUGGESTION_CARD,
    pageName: Routes.Basket,
  });
  // The list is a screen inside the `Loyalty` navigator, so that navigator is the target and the
  // screen is given as a parameter.
  navigate(Routes.Loyalty, { screen: Routes.BasketQorPointsPromotions });
}

export function PromotionProgressBarCard({
  promotionSuggestions,
}: {
  promotionSuggestions?: PromotionSuggestion[] | null;
}) {
  const { t } = useTranslation();
  const isLoading = useAppSelector(({ app }) => app.promotionLoading);
  const isEnabled = useFeatureToggle(LOYALTY_BASKET_QORPOINT_PROMOTION_ENABLE);
  const hasCard = useAppSelector(selectHasDefaultTovakMemberCard);
  // Stays undefined if there are no suggestions, which the checks below treat differently from a
  // list in which no promotion has `showOnBasket`.
  const shown = promotionSuggestions?.filter(({ showOnBasket }) => showOnBasket);
  useFreshSuggestions();

  // Renders nothing if no promotions will be loaded. A skeleton would first move the prices below it down, and then up again.
  if (!isEnabled || !hasCard) return null;
  // Checked before the list, so that a reload puts the skeleton in place of the earlier cards, and
  // an empty earlier list does not hide it.
  if (isLoading) return <PromotionsSkeletonLoading />;
  // Hides the section only if a list exists and nothing in it is meant for the basket. With
  // undefined the comparison is false, and the heading with the link to all promotions still
  // appears.
  if (shown?.length === 0) return null;
  return (
    <View style={[styles.section, sharedStyles.divider]}>
      <View style={styles.row}>
        <Text style={[texts.body, texts.bold, sharedStyles.flex1]}>
          {t('loyalty.qorPointPromotions.title')}
        </Text>
        <Pressable
          role="button"
          testID="see_more_promotions"
          hitSlop={12}
          style={styles.row}
          onPress={seeMore}
        >
          <Text style={texts.medium}>{t('loyalty.qorPointPromotions.seeMore')}</Text>
          <ChevronRightIcon size={16} color={colors.tds_global_color_black} />
        </Pressable>
      </View>
      <Rows of={shown}>{(promotion) => <PromotionStatusCard promotion={promotion} />}</Rows>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: spaces.tds_global_space_12, paddingVertical: spaces.tds_global_space_16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_4 },
  // The skeleton is about as high as the section with one card, so that the prices below do not move when the promotions are
  // loaded.
  bones: { height: 184, justifyContent: 'center', gap: spaces.tds_global_space_8 },
});
