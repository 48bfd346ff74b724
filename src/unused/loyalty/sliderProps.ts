// Unused. Instead, `campaigns/progressProps` calculates a customer's progress in a campaign.
import { iconByCampaingName, titleByCampaignName } from '@/features/loyalty/campaigns/campaignLooks';
import { monthAndYear } from '@/features/loyalty/dates';
import { AchievementCampaingsNames, CampaignTiersRewardType } from '@/features/loyalty/loyaltyEnums';
import type { Translate } from '@/features/loyalty/monthNames';
import type { CampaignSpending } from '@/features/loyalty/types';
import type { AchievementRule } from './achievementStates';
import {
  modalTitleByCampaingName,
  progressAccentColorByCampaingName,
  progressAccentShadowColorByCampaingName,
} from './campaignLooks';

/** Campaigns that give a tier's points again each time the customer spends the tier's amount. */
const CAMPAIGNS_SPENDING_FIXED_AS_MULTIPLE_FIXED: string[] = [AchievementCampaingsNames.DRY_FOOD];

function achievementRulesByCampignTiers({ campaignName, tiers }: CampaignSpending): AchievementRule[] {
  const fixed = CAMPAIGNS_SPENDING_FIXED_AS_MULTIPLE_FIXED.includes(campaignName)
    ? 'fixed-multiple'
    : 'fixed';
  return tiers.slice(1).map(({ from, to, rewardType, rewardValue }) => ({
    range: to ? [from, to] : [from],
    achievement: {
      type: rewardType === CampaignTiersRewardType.POINTS ? fixed : 'percent',
      value: rewardValue,
    },
  }));
}

export const isActiveCampaingSpending = (record: CampaignSpending) =>
  !('active' in record) || Boolean(record.active);

const slideOf = (record: CampaignSpending, month: string, t: Translate) => ({
  maxCap: Number(record.maxCap) || Number.POSITIVE_INFINITY,
  salesName: record.campaignName,
  title: titleByCampaignName(record.campaignName, t),
  modalTitle: modalTitleByCampaingName(record.campaignName, t),
  icon: iconByCampaingName(record.campaignName),
  progressAccentColor: progressAccentColorByCampaingName(record.campaignName),
  progressAccentShadowColor: progressAccentShadowColorByCampaingName(record.campaignName),
  achievementRules: achievementRulesByCampignTiers(record),
  spent: record.totalAmount,
  month,
});

export const mapCampignsToSliderSalesAchievementProps = (
  records: readonly CampaignSpending[],
  t: Translate,
  today = new Date(),
) => records.map((record) => slideOf(record, monthAndYear(t, today.getMonth(), today.getFullYear()), t));

export const mapCampignsQuarterlyToSliderSalesAchievementQuarterlyProps = (
  records: readonly CampaignSpending[],
  t: Translate,
) =>
  records.map((record) => {
    const [amount_M1 = 0, amount_M2 = 0, amount_M3 = 0] = (record.totalAmountQuarterly ?? []).map(
      (month) => month.totalAmount ?? 0,
    );
    return {
      ...slideOf(record, t('loyalty.achievementSlider.totalQuarterSpending'), t),
      monthThreshold: record.monthThreshold ?? 0,
      amount_M1,
      amount_M2,
      amount_M3,
    };
  });
