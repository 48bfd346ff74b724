import { dateFormats } from '@/configuration/constants/dateFormats';
import { formatPriceWithoutDecimal } from '@/core/money';
import { formatDate } from '@/localisation/dates';
import { PROGRESS_TARGET_VAL } from '../constants';
import { shownYear } from '../dates';
import { AchievementCampaingsNames, CampaignTiersRewardType } from '../loyaltyEnums';
import { getMonthName, type Translate } from '../monthNames';
import { CAMPAIGN_MEGA_LANDING_PROGRESS_BAR_CONFIG } from '../sizes';
import type { CampaignSpending, CampaignTier } from '../types';
import { titleByCampaignName } from './campaignLooks';
import { detailsOfCampaign } from './signUpDetails';
import { reachedTierIndex, tierByCampaignName } from './tiers';

type Ladder = Pick<CampaignSpending, 'campaignName' | 'tiers'>;

/**
 * Returns the points that a tier gives for a month's spending. Rounds them, because 1.1 per cent of 20,000 is not exact in
 * binary numbers.
 */
const pointsOfTier = (tier: CampaignTier | undefined, amount: number, initialPoints = 0) =>
  tier?.rewardType === CampaignTiersRewardType.PERCENTAGE
    ? Number(((amount * tier.rewardValue) / 100).toFixed(6)) + initialPoints
    : (tier?.rewardValue ?? 0);

const calculateProgressBarPercentage = (amount: number, from: number, to?: number | null) =>
  to && to > from
    ? Math.min(Math.max(((amount - from) * PROGRESS_TARGET_VAL) / (to - from), 0), PROGRESS_TARGET_VAL)
    : PROGRESS_TARGET_VAL;

const nameOfTier = ({ campaignName, tiers }: Ladder, index: number, t: Translate) =>
  tierByCampaignName(campaignName, tiers[index]?.name)?.name(t) ?? '';

/** Whether the points of this campaign are taxed. */
export const isTaxed = (campaignName: string) =>
  campaignName !== AchievementCampaingsNames.OSTELO_CLUB_MONTHLY_2024;

function campaignAchievementByCurrentTier(
  ladder: Ladder,
  index: number,
  points: number | undefined,
  month: string | undefined,
  t: Translate,
) {
  const { campaignName, tiers } = ladder;
  if (index === 0)
    return t('loyalty.achievementSlider.startEarning', {
      tier: nameOfTier(ladder, 1, t),
      points: pointsOfTier(tiers[1], tiers[1]?.from ?? 0),
    });
  const values = {
    points: formatPriceWithoutDecimal(points),
    month,
    symbol: isTaxed(campaignName) ? '*' : '',
  };
  return t(
    index === tiers.length - 1
      ? 'loyalty.achievementSlider.enjoyPoints'
      : 'loyalty.achievementSlider.getPoints',
    values,
  );
}

function tierInfoByCurrentTier(
  ladder: Ladder,
  index: number,
  totalAmount: number,
  date: string,
  t: Translate,
) {
  const next = ladder.tiers[index + 1];
  if (!next) return t('loyalty.challengesWarning.topTierInfo');
  // Rounds up, so that half a baht below the next tier is not displayed as "0฿ more".
  const values = {
    sales: formatPriceWithoutDecimal(Math.ceil(next.from - totalAmount)),
    tier: nameOfTier(ladder, index + 1, t),
    date,
  };
  return t(
    index === 0 ? 'loyalty.challengesWarning.noTierInfo' : 'loyalty.challengesWarning.tierInfo',
    values,
  );
}

export function mapCampaignAchievementProgressSectionProps(
  record: CampaignSpending,
  t: Translate,
  today = new Date(),
) {
  const { campaignName, tiers, totalAmount: sales, eligibleForNextLevel, nextLevelCampaign } = record;
  const topTierIdx = tiers.length - 1;
  const topTierTargetFrom = tiers[topTierIdx]?.from ?? 0;
  const topTierTargetSales = tiers[topTierIdx]?.to || topTierTargetFrom;
  const currentTierIdx = reachedTierIndex(tiers, sales);
  const current = tiers[currentTierIdx];
  const points = pointsOfTier(current, sales, detailsOfCampaign(campaignName)?.initialPoints);
  const maxCap = Number(record.maxCap);
  const months = getMonthName(t);
  const targetMonth = months[(today.getMonth() + 1) % months.length];

  return {
    title: titleByCampaignName(campaignName, t),
    campaignName,
    topTierIdx,
    topTierTargetFrom,
    topTierTargetSales,
    firstTierTargetSale: tiers[1]?.from ?? 0,
    isTierAchieved: currentTierIdx > 0,
    isTopTierAchieved: currentTierIdx === topTierIdx,
    currentTierIdx,
    currentTierName: current?.name,
    tier: tierByCampaignName(campaignName, current?.name),
    sales,
    targetSales: tiers[currentTierIdx + 1]?.from ?? topTierTargetSales,
    progress: calculateProgressBarPercentage(sales, current?.from ?? 0, current?.to),
    currentAchievementPoints: Number.isNaN(maxCap) ? points : Math.min(points, maxCap),
    month: months[today.getMonth()],
    year: shownYear(today.getFullYear()),
    targetMonth,
    campaignAchievement: campaignAchievementByCurrentTier(
      record,
      currentTierIdx,
      record.estimatedPoints,
      targetMonth,
      t,
    ),
    eligibleForNextLevel,
    nextLevelCampaign,
  };
}

/**
 * Returns the content of a campaign's landing page. The content is passed as a route parameter, so it contains no React
 * components.
 */
export function mapLoyaltyCampaignMegaLandingProps(
  record: CampaignSpending,
  t: Translate,
  today = new Date(),
) {
  const { tier: _look, ...section } = mapCampaignAchievementProgressSectionProps(record, t, today);
  const lastDay = formatDate(dateFormats.loyaltyCampaignTargetDate)(
    Date.UTC(today.getFullYear(), today.getMonth() + 1, 0),
  );

  return {
    /** The landing page uses this record to create its texts again when the language changes. */
    record,
    actualCampaignName: record.actualCampaignName,
    tiers: record.tiers,
    maxCap: record.maxCap,
    ...section,
    progress: section.isTierAchieved
      ? calculateProgressBarPercentage(section.sales, section.firstTierTargetSale, section.topTierTargetSales)
      : 0,
    currentTierProgress: section.progress,
    progressBarIconsOffset:
      CAMPAIGN_MEGA_LANDING_PROGRESS_BAR_CONFIG.progressBarWidth / Math.max(section.topTierIdx - 1, 1),
    tierInfo: tierInfoByCurrentTier(record, section.currentTierIdx, section.sales, lastDay, t),
    backgroundColor: detailsOfCampaign(record.campaignName)?.theme.colors.bg_color,
  };
}

export type CampaignProgress = ReturnType<typeof mapCampaignAchievementProgressSectionProps>;
export type CampaignContent = ReturnType<typeof mapLoyaltyCampaignMegaLandingProps>;
