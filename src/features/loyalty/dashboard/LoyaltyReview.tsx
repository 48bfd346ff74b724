import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { LOYALTY_FAQ_FEATURE_FLAG } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { useLoadWhen } from '@/core/useLoadWhen';
import { colors } from '@/design/tokens/colors';
import { QuestionCircleIcon } from '@/icons';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';
import { getCustomerLoyaltyPointsCountAction, getCustomerSalesAchievementActionV3 } from '../actions';
import { LoyaltyScreen } from '../components/LoyaltyScreen';
import { LoyaltyTabs } from '../components/LoyaltyTabs';
import { DASHBOARD_TAB_NAMES } from '../constants';
import { LOYALTY_FAQ_ENTRY_POINT } from '../loyaltyAnalyticsConstants';
import { LoyaltyReviewLedgerContent } from '../points/ledger/LoyaltyReviewLedgerContent';
import { useDefaultCardNumber } from '../useDefaultCardNumber';
import { LoyaltyReviewOverViewContent } from './LoyaltyReviewOverViewContent';
import { LoyaltyTopBannerV3 } from './LoyaltyTopBanner';
import { WithoutCard } from './WithoutCard';

const { OVERVIEW, HISTORY } = DASHBOARD_TAB_NAMES;

const TAB_TITLES = {
  [OVERVIEW]: 'loyalty.dashboardTabs.overView',
  [HISTORY]: 'loyalty.dashboardTabs.history',
} as const;

/**
 * The points dashboard. A route parameter must never sign the member up for a campaign, because a link can set any parameter.
 */
export function LoyaltyReviewV4({ navigation, route }: ScreenProps<typeof Routes.LoyaltyReview>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const tovakCard = useDefaultCardNumber();
  const hasFaq = useFeatureToggle(LOYALTY_FAQ_FEATURE_FLAG);
  const { showHistory, previousRoute } = route.params ?? {};
  // The chosen tab is a route parameter, so that a link or a notification can change the tab of an open dashboard.
  const chosen = String(showHistory) === 'true' ? HISTORY : OVERVIEW;

  const isInFront = useIsFocused() && tovakCard;
  useLoadWhen(isInFront, getCustomerSalesAchievementActionV3, [tovakCard]);
  // biome-ignore lint/plugin: `useStartUpLoads` loads the points again after a change of the card and on each visit
  useDispatchWhen(isInFront, getCustomerLoyaltyPointsCountAction);
  useDispatchWhen(tovakCard, () =>
    trackSDKEventAction(AnalyticsEvents.Loyalty.DASHBOARD_MEMBER, {
      eventType: TrackEventType.VIEW,
      tovakCard,
      entryPoint: previousRoute,
    }),
  );

  const reportClick = (event: string, own?: object) =>
    dispatch(trackSDKEventAction(event, { eventType: TrackEventType.CLICK, tovakCard, ...own }));

  function choose(tab: DASHBOARD_TAB_NAMES) {
    if (tab === chosen) return;
    if (tab === HISTORY) reportClick(AnalyticsEvents.Loyalty.QOR_POINT_LEDGER_HISTORY);
    navigation.setParams({ showHistory: tab === HISTORY });
  }

  function openFaq() {
    reportClick(AnalyticsEvents.Loyalty.QOR_POINT_FAQ, {
      entryPoint: LOYALTY_FAQ_ENTRY_POINT.LOYALTY_DASHBOARD,
    });
    navigation.navigate(Routes.LoyaltyFAQ);
  }

  const faqIcon = (
    <View testID="loyalty_faq" role="button" aria-label={t('loyalty.label.tovak_points_questions')}>
      <QuestionCircleIcon size={24} color={colors.tds_global_color_black} />
    </View>
  );

  return (
    <LoyaltyScreen
      title={t('loyalty.label.tovak_points')}
      rightIcon={hasFaq && faqIcon}
      onPressHeaderRight={openFaq}
    >
      {tovakCard ? (
        <>
          <LoyaltyTopBannerV3 />
          <LoyaltyTabs
            options={[OVERVIEW, HISTORY].map((value) => ({ value, label: t(TAB_TITLES[value]) }))}
            chosen={chosen}
            onChoose={choose}
          />
          {chosen === HISTORY ? <LoyaltyReviewLedgerContent /> : <LoyaltyReviewOverViewContent />}
        </>
      ) : (
        <WithoutCard />
      )}
    </LoyaltyScreen>
  );
}
