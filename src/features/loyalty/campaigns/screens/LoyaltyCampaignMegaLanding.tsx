import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CAMPAIGN_SPENDING_HISTORY_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { formatPriceWithoutDecimal } from '@/core/money';
import { useAppSelector } from '@/core/storeHooks';
import { useReloadOnVisit } from '@/core/useLoadWhen';
import { Text } from '@/design/atoms/Text';
import { MarkedText } from '@/design/components/MarkedText';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { ChevronRightIcon } from '@/icons';
import { orderedList } from '@/localisation/texts/orderedList';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';
import { getCustomerSalesAchievementActionV3 } from '../../actions';
import { LoyaltyScreen } from '../../components/LoyaltyScreen';
import { AchievementCampaingsNames } from '../../loyaltyEnums';
import { selectAchievementSalesList } from '../../selectors';
import { useDefaultCardNumber } from '../../useDefaultCardNumber';
import { CampaignAchievementBox } from '../components/achievementWidgets';
import { CampaignHero } from '../components/CampaignHero';
import { CampaignRules } from '../components/CampaignRules';
import { CampaignTierCarouselList } from '../components/CampaignTierCarousel';
import { LoyaltyMultiTierProgressBar } from '../components/multiTierProgressBars';
import { type CampaignContent, isTaxed, mapLoyaltyCampaignMegaLandingProps } from '../progressProps';
import { campaignSignUpDetails, detailsOfCampaign } from '../signUpDetails';
import { TIER_LIST_OSTELO, TIER_LIST_PELVAR, tierByCampaignName } from '../tiers';

type Landing = typeof Routes.LoyaltyCampaignMegaLanding | typeof Routes.LoyaltyCampaignMegaLandingV2;

/**
 * Returns the tiers to display. If `isNewer` is false, all campaigns except Pelvar show the tiers of the Ostelo Club. If
 * `isNewer` is true, members who may join the next campaign see a different top tier.
 */
function tierCards(
  { campaignName, eligibleForNextLevel, nextLevelCampaign }: CampaignContent,
  isNewer: boolean,
) {
  const isPelvar = campaignName === AchievementCampaingsNames.PELVAR_MONTHLY_2024;
  const own = isNewer || isPelvar ? detailsOfCampaign(campaignName) : undefined;
  const { tiers, additionalTiers } = own ?? campaignSignUpDetails.OSTELO_CLUB_MONTHLY_2024;
  const hasNextLevel = isNewer && eligibleForNextLevel && nextLevelCampaign?.name;
  return [...tiers, ...(additionalTiers?.[hasNextLevel ? 'LEVEL_1' : 'REGULAR'] ?? [])];
}

export function LoyaltyCampaignMegaLanding({ route }: ScreenProps<Landing>) {
  const { t } = useTranslation();
  const opened = route.params?.campaignContent?.record;
  // Uses the record in the Redux store, which the dashboard has loaded. The record in the route parameters may be out of date.
  const record =
    useAppSelector(selectAchievementSalesList).salesListV3.find(
      ({ campaignName }) => campaignName === opened?.campaignName,
    ) ?? opened;
  useReloadOnVisit(getCustomerSalesAchievementActionV3);
  if (!record) return <LoyaltyScreen />;

  const content = mapLoyaltyCampaignMegaLandingProps(record, t);
  const isNewer = route.name === Routes.LoyaltyCampaignMegaLandingV2;
  const { logo, challengeRules } = detailsOfCampaign(content.campaignName) ?? {};
  const rules =
    content.campaignName === AchievementCampaingsNames.OSTELO_CLUB_MONTHLY_2024
      ? TIER_LIST_OSTELO
      : TIER_LIST_PELVAR;

  return (
    <LoyaltyScreen title={content.title}>
      <ScrollView contentContainerStyle={styles.page}>
        <CampaignHero
          logo={logo && imageAssets[logo]}
          color={content.backgroundColor}
          text={t('loyalty.challenges.campaignSubText')}
        />
        <Standing campaignContent={content} />
        <CampaignTierCarouselList items={tierCards(content, isNewer)} />
        <View style={styles.rules}>
          <Text role="heading" style={fonts.style.tds_ui_font_heading_bold}>
            {t('loyalty.challengeRulesHeader')}
          </Text>
          <CampaignRules
            html={
              isNewer && challengeRules ? t(challengeRules) : orderedList(...rules.map((rule) => t(rule)))
            }
          />
        </View>
      </ScrollView>
    </LoyaltyScreen>
  );
}

function Standing({ campaignContent }: { campaignContent: CampaignContent }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const tovakCard = useDefaultCardNumber();
  const hasHistory = useFeatureToggle(CAMPAIGN_SPENDING_HISTORY_ENABLED);
  const { campaignName, currentTierName, month, year, sales, tierInfo, campaignAchievement } =
    campaignContent;
  const tier = tierByCampaignName(campaignName, currentTierName);

  function openHistory() {
    dispatch(
      trackSDKEventAction(AnalyticsEvents.Loyalty.VIEW_CAMPAIGN_SPENDING_HISTORY, {
        eventType: TrackEventType.CLICK,
        campaignName,
        tovakCard,
      }),
    );
    navigate(Routes.LoyaltyCampaignSpendingHistory, { campaignContent });
  }

  return (
    <View style={[styles.card, sharedStyles.shadow]}>
      <View style={styles.summary}>
        <View>
          <Text style={styles.month}>{`${month} ${year}`}</Text>
          <Text
            style={fonts.style.tds_ui_font_heading_h1_bold}
          >{`${formatPriceWithoutDecimal(sales)}฿`}</Text>
        </View>
        {tier && (
          <View style={styles.tier}>
            <tier.Icon size={spaces.tds_global_space_48} />
            <Text style={fonts.style.tds_ui_font_footnote_bold}>{tier.name(t)}</Text>
          </View>
        )}
      </View>
      <MarkedText style={styles.tierInfo}>{tierInfo}</MarkedText>
      <LoyaltyMultiTierProgressBar campaignContent={campaignContent} />
      <View style={styles.reward}>
        <CampaignAchievementBox>{campaignAchievement}</CampaignAchievementBox>
        {isTaxed(campaignName) && (
          <Text style={fonts.style.tds_ui_font_footnote_regular}>{t('loyalty.achievementSlider.tax')}</Text>
        )}
      </View>
      {hasHistory && (
        <Pressable
          testID="view_spending_history"
          role="button"
          onPress={openHistory}
          style={[styles.link, sharedStyles.dividerTop]}
        >
          <Text style={styles.linkText}>{t('loyalty.achievementSlider.spendingHistory')}</Text>
          <ChevronRightIcon size={16} color={colors.tds_global_color_red} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: spaces.tds_global_space_16, paddingBottom: spaces.tds_global_space_32 },
  card: {
    gap: spaces.tds_global_space_12,
    marginHorizontal: spaces.tds_global_space_16,
    paddingTop: spaces.tds_global_space_16,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    borderRadius: radius.tds_global_radius_12,
    backgroundColor: colors.tds_global_color_white,
  },
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spaces.tds_global_space_16,
  },
  month: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
  tier: { alignItems: 'center', gap: spaces.tds_global_space_2 },
  tierInfo: {
    ...fonts.style.tds_ui_font_medium_regular,
    paddingHorizontal: spaces.tds_global_space_16,
    color: colors.tds_global_color_black,
  },
  reward: {
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_4,
  },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spaces.tds_global_space_16,
  },
  linkText: { ...fonts.style.tds_ui_font_medium_semi, color: colors.tds_global_color_red },
  rules: { paddingHorizontal: spaces.tds_global_space_16 },
});
