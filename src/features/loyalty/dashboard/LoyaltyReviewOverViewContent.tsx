import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import {
  LOYALTY_ECODE_BANNER_ENABLED,
  LOYALTY_WELCOME_CAMPAIGN_V2_ENABLED,
  PELVAR_PLUS_MONTHLY_CAMPAIGN_ENABLED,
  REWARD_CENTER_DASHBOARD_ENTRY_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { progressOf } from '@/core/standing';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { accessibility } from '@/design/accessibility';
import { Rows } from '@/design/lists/Rows';
import { ListFooter } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { selectAllOfConsentAreAccepted } from '@/features/privacy/selectors';
import { getCmsContentFromStrapi } from '@/features/webView/helpers';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import type { AppNavigation, ScreenProps } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';
import { setSignUpUserCampaignAction } from '../actions';
import { CampaignAchievementProgressSection } from '../campaigns/components/CampaignAchievementProgressSection';
import { CampaignDetailsBlock } from '../campaigns/components/multiTierProgressBars';
import { useCampaignDetails, useOpenProgrammes, useRegistrations } from '../campaigns/hooks/offers';
import { PROGRAMMES } from '../campaigns/programmes';
import {
  isTaxed,
  mapCampaignAchievementProgressSectionProps,
  mapLoyaltyCampaignMegaLandingProps,
} from '../campaigns/progressProps';
import { campaignLoads } from '../campaigns/saga';
import {
  LoyaltyDashboardCampaignSignUpBanner,
  LoyaltyDashboardCampaignSignUpCard,
} from '../campaigns/signUp/dashboardOffers';
import { LoyaltyFeatures } from '../components/LoyaltyFeatures';
import { ECODE_OFFER_URL } from '../constants';
import { AchievementCampaingsNames } from '../loyaltyEnums';
import { useCodeActivation } from '../rewards/codes/useCodeActivation';
import { WelcomeCampaignBannerV2 } from '../rewards/codes/WelcomeCampaignBanner';
import { selectRequest } from '../rewards/selectors';
import { selectAchievementSalesList } from '../selectors';
import type { CampaignSpending } from '../types';
import { ActivateECodeBanner } from './ActivateECodeBanner';

export function LoyaltyReviewOverViewContent() {
  const { salesListV3 } = useAppSelector(selectAchievementSalesList);
  const campaignDetails = useCampaignDetails();
  const hasECodeBanner = useFeatureToggle(LOYALTY_ECODE_BANNER_ENABLED);
  const hasCodeBox = useFeatureToggle(LOYALTY_WELCOME_CAMPAIGN_V2_ENABLED);
  const hasRewardCenter = useFeatureToggle(REWARD_CENTER_DASHBOARD_ENTRY_ENABLED);
  const codeActions = useCodeActivation(Routes.LoyaltyReview);

  return (
    <ScrollView
      testID="loyalty_overview"
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      {hasECodeBanner && (
        <ActivateECodeBanner
          currentRoute={Routes.Loyalty}
          currentRouteParams={{ screen: Routes.LoyaltyReview }}
          externalPageURL={getCmsContentFromStrapi(ECODE_OFFER_URL)}
        />
      )}
      <View {...accessibility('loyalty_dashboard_container')}>
        <CampaignsState isEmpty={salesListV3.length === 0} />
        <Rows of={salesListV3.filter(({ active }) => active)} keyOf={(record) => record.campaignName}>
          {(record) => <Achievement record={record} />}
        </Rows>
        <Rows of={campaignDetails} keyOf={(details) => details.campaignCode}>
          {(details) => <CampaignDetailsBlock campaignDetail={details} />}
        </Rows>
        <SignUpOffers />
        {salesListV3.length > 0 && <View style={[styles.divider, sharedStyles.divider]} />}
        {hasCodeBox && (
          <WelcomeCampaignBannerV2 {...codeActions} isModalRendered={false} entry={hasRewardCenter} />
        )}
      </View>
      <LoyaltyFeatures />
    </ScrollView>
  );
}

const selectHasFailed = (state: RootState) =>
  (['achievements', 'registrations', 'campaignDetails'] as const).some(
    (name) => selectRequest(name)(state) === 'failed',
  );

/** Shows a loading indicator while campaigns are loading, and a retry button if they could not be loaded. */
function CampaignsState({ isEmpty }: { isEmpty: boolean }) {
  const dispatch = useDispatch();
  const { isLoading } = progressOf(useAppSelector(selectRequest('achievements')));
  return (
    <ListFooter
      isLoading={isEmpty && isLoading}
      hasFailed={useAppSelector(selectHasFailed)}
      onRetry={() => campaignLoads().forEach((action) => void dispatch(action))}
    />
  );
}

const NEWER_LANDINGS: string[] = [
  AchievementCampaingsNames.PELVAR_MONTHLY_2024,
  AchievementCampaingsNames.PELVAR_PLUS_MONTHLY_2024,
];

function Achievement({ record }: { record: CampaignSpending }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const hasPelvarPlus = useFeatureToggle(PELVAR_PLUS_MONTHLY_CAMPAIGN_ENABLED);
  const { campaignName, customerId, totalAmount } = record;

  function openLanding() {
    dispatch(
      trackSDKEventAction(AnalyticsEvents.Loyalty.CAMPAIGN_ACHIEVEMENT_PROGRESS_SECTION_CLICK, {
        eventType: TrackEventType.CLICK,
        campaignName,
        customerId,
        totalAmount,
      }),
    );
    const isNewer = hasPelvarPlus && NEWER_LANDINGS.includes(campaignName);
    navigate(Routes.Loyalty, {
      screen: isNewer ? Routes.LoyaltyCampaignMegaLandingV2 : Routes.LoyaltyCampaignMegaLanding,
      params: { campaignContent: mapLoyaltyCampaignMegaLandingProps(record, t) },
    });
  }

  return (
    <CampaignAchievementProgressSection
      {...mapCampaignAchievementProgressSectionProps(record, t)}
      showTax={isTaxed(campaignName)}
      onPress={openLanding}
    />
  );
}

function SignUpOffers() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation<AppNavigation>();
  const showSignUpModal =
    useRoute<ScreenProps<typeof Routes.LoyaltyReview>['route']>().params?.showSignUpModal;
  const programmes = useOpenProgrammes(useAppSelector(selectAchievementSalesList));
  const registrations = useRegistrations();
  const store = useStore<RootState>();

  const isWishMet = [...programmes, ...registrations.map(({ campaignCode }) => campaignCode)].some(
    (name) => name === showSignUpModal,
  );
  // Clears `showSignUpModal` once the sign-up sheet is open, so that the sheet does not open again when the customer returns
  // from the history tab.
  useEffect(() => {
    if (isWishMet) navigation.setParams({ showSignUpModal: undefined });
  }, [isWishMet, navigation]);

  const offerOf = (customerCampaignName: string) => ({
    defaultVisible: showSignUpModal === customerCampaignName,
    // Reads the latest consents from the Redux store, because the last step of the sign-up has just saved them.
    onConfirm: () =>
      selectAllOfConsentAreAccepted(store.getState()) &&
      dispatch(setSignUpUserCampaignAction({ customerCampaignName })),
  });

  return (
    <>
      {programmes.map((name) => (
        <LoyaltyDashboardCampaignSignUpBanner
          key={name}
          {...offerOf(name)}
          campaignName={name}
          signUpModalBannerImg={PROGRAMMES[name].banner}
          buttonTitle={t(PROGRAMMES[name].button)}
        />
      ))}
      <Rows of={registrations} keyOf={(offer) => offer.campaignCode}>
        {(offer) => (
          <LoyaltyDashboardCampaignSignUpCard {...offerOf(offer.campaignCode)} campaignDetails={offer} />
        )}
      </Rows>
    </>
  );
}

const styles = StyleSheet.create({ divider: { marginTop: spaces.tds_global_space_16 } });
