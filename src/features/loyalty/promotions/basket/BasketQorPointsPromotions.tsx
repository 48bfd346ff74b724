/*
 * Shows the points promotions of the basket together with the code entry and the estimated points.
 * The screen does not use a reply directly: it dispatches a load action, and the groups and
 * estimates then come from the stored basket, the loading and failure flags from other parts of
 * the store. The same action is used for the first load, after a redeemed code and for a retry.
 * `PointsToEarn` stands outside `ScreenState`, so it is rendered whatever the state of the request
 * is.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { BC_ENABLE_BASKET_LIGHT } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { formatPriceWithoutDecimal } from '@/core/money';
import { useAppSelector } from '@/core/storeHooks';
import { useLoadWhen } from '@/core/useLoadWhen';
import { Text } from '@/design/atoms/Text';
import { Rows } from '@/design/lists/Rows';
import { Notice } from '@/design/molecules/Notice';
import { ScreenState } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { texts } from '@/features/basket/components/textStyles';
import { useBasket } from '@/features/basket/storedBasket';
import type { PromotionSuggestionGroup } from '@/features/basket/types';
import { ChevronRightIcon, LoyaltyPointsSmall } from '@/icons';
import { getPromotionSuggestionAction, getPromotionSuggestionLiteAction } from '../../actions';
import { LoyaltyScreen } from '../../components/LoyaltyScreen';
import { selectRequest } from '../../rewards/selectors';
import { EstimatedPointsInfoBottomSheet } from './EstimatedPointsInfoBottomSheet';
import { PromotionsSkeletonLoading } from './PromotionProgressBarCard';
import { GroupCampaignsProgress, PromotionStatusCard } from './PromotionStatusCard';
import { RedeemCode } from './RedeemCode';

/** Lists all points promotions whose conditions the basket meets or could still meet. */
export function BasketQorPointsPromotions() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isLoading = useAppSelector(({ app }) => app.promotionLoading);
  const hasFailed = useAppSelector(selectRequest('promotions')) === 'failed';
  // Groups with a missing or empty promotion list are dropped. `isEmpty` is therefore true even if
  // the basket has groups, as long as none of them has anything to show.
  const groups =
    useBasket().basket.promotionSuggestions?.filter(({ promotions }) => promotions?.length) ?? [];
  // Only creates the action and leaves the dispatch to others: `useLoadWhen` receives the
  // function, and `refresh` dispatches its result. The toggle is read on each call, so a retry
  // follows its current value. The light action gets `false` here, while the card on the basket
  // page passes `true`.
  const load = () =>
    getFeatureToggle(BC_ENABLE_BASKET_LIGHT)
      ? getPromotionSuggestionLiteAction(false)
      : getPromotionSuggestionAction();
  const refresh = () => void dispatch(load());
  // React Navigation can keep a screen mounted while another one lies on top of it, so mounting
  // alone would not show that the customer has returned. Focus does.
  useLoadWhen(useIsFocused(), load);

  return (
    <LoyaltyScreen title={t('loyalty.qorPointPromotions.title')}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <RedeemCode onSuccess={refresh} />
        <PointsToEarn groups={groups} />
        <ScreenState
          isEmpty={groups.length === 0}
          isLoading={isLoading}
          hasFailed={hasFailed}
          onRetry={refresh}
          skeleton={<PromotionsSkeletonLoading />}
          empty={
            <Notice
              image="noQorPointsPromotionsIcon"
              title={t('loyalty.qorPointPromotions.noQorPointsPromotionsHeader')}
              text={t('loyalty.qorPointPromotions.noQorPointsPromotionsDescription')}
            />
          }
        >
          <View>
            <Text style={[texts.body, texts.bold]}>
              {t('loyalty.qorPointPromotions.promotionStatusCard.ongoingPromo')}
            </Text>
            <Text style={texts.note}>
              {t('loyalty.qorPointPromotions.promotionStatusCard.ongoingPromoSub')}
            </Text>
          </View>
          <Rows of={groups}>{(group) => <Group group={group} />}</Rows>
          <Text style={texts.note}>{t('loyalty.qorPointPromotions.ongoingPromotionInfo')}</Text>
        </ScreenState>
      </ScrollView>
    </LoyaltyScreen>
  );
}

/**
 * Uses the simple card only for a single promotion without a `groupId`. Two promotions, or one
 * that belongs to a group with an id, are drawn as the progress of a group.
 */
function Group({ group }: { group: PromotionSuggestionGroup }) {
  // The first two elements are enough to tell none, one and several apart. A missing list makes
  // both undefined and leads to the group card, but the screen has already filtered such groups
  // out.
  const [first, second] = group.promotions ?? [];
  return first && !second && !group.groupId ? (
    <PromotionStatusCard promotion={first} />
  ) : (
    <GroupCampaignsProgress groupPromotions={group} />
  );
}

/**
 * Shows the estimated points and opens their details. The open state lives here and not in the
 * screen, so that opening the sheet does not render the list of promotions again.
 */
function PointsToEarn({ groups }: { groups: PromotionSuggestionGroup[] }) {
  const { t } = useTranslation();
  const { estimatedPointsReceive, estimatedPointsDetails } = useBasket().basket;
  const [isOpen, setOpen] = useState(false);
  // Counts promotions across all groups, not groups: one group with an applied and an open
  // promotion plus another with one applied promotion give 2. A promotion without
  // `conditionDetail` does not count. At 0 the line is left out.
  const appliedPromoCount = groups
    .flatMap(({ promotions }) => promotions ?? [])
    .filter(({ conditionDetail }) => conditionDetail?.applied).length;
  // The number of applied promotions is passed twice: i18next picks the plural form from `count`,
  // and the text can insert `appliedPromoCount`. The sheet stays rendered beside the button, and
  // only its `visible` prop changes.
  return (
    <>
      <Pressable role="button" testID="points_to_earn" style={styles.points} onPress={() => setOpen(true)}>
        <View style={sharedStyles.flex1}>
          <Text style={texts.bodySemi}>{t('loyalty.qorPointPromotions.pointsToEarn')}</Text>
          {appliedPromoCount > 0 && (
            <Text style={texts.small}>
              {t('loyalty.qorPointPromotions.noOfPromoApplied', {
                count: appliedPromoCount,
                appliedPromoCount,
              })}
            </Text>
          )}
        </View>
        <LoyaltyPointsSmall />
        <Text style={texts.title}>{formatPriceWithoutDecimal(estimatedPointsReceive ?? 0)}</Text>
        <ChevronRightIcon size={16} color={colors.tds_global_color_black} />
      </Pressable>
      <EstimatedPointsInfoBottomSheet
        visible={isOpen}
        estimatedPointsDetails={estimatedPointsDetails}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

/**
 * `flexGrow: 1` lets short content, such as the empty notice, fill the height of the scroll view,
 * while longer content can still scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: spaces.tds_global_space_16, padding: spaces.tds_global_space_16 },
  points: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_16,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_yellow_5,
  },
});
