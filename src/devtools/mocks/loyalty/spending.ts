import {
  CampaignTiers,
  CampaignTiersProgressType,
  CampaignTiersRewardType,
  AchievementCampaingsNames as Names,
} from '@/features/loyalty/loyaltyEnums';
import type { CampaignSpending } from '@/features/loyalty/types';

const { NO_TIER, BRONZE, SILVER, GOLD, PLATINUM, DIAMOND } = CampaignTiers;
const { NOT_STARTED, IN_PROGRESS, COMPLETED } = CampaignTiersProgressType;
const { POINTS, PERCENTAGE } = CampaignTiersRewardType;

type Rung = [
  name: string,
  from: number,
  to: number | null,
  rewardValue: number,
  progress: CampaignTiersProgressType,
];

// The names are cast, because the service also sends tier names that `CampaignTiers` lacks.
export const ladder = (rewardType: CampaignTiersRewardType, rungs: Rung[]) =>
  rungs.map(([name, from, to, rewardValue, progress]) => ({
    name: name as CampaignTiers,
    from,
    to,
    rewardType,
    rewardValue,
    progress,
  }));

const lowerRates: Rung[] = [
  [NO_TIER, 0, 19_999, 0, NOT_STARTED],
  [BRONZE, 20_000, 39_999, 1, IN_PROGRESS],
  [SILVER, 40_000, 59_999, 1.2, IN_PROGRESS],
  [GOLD, 60_000, 79_999, 1.4, IN_PROGRESS],
];

const monthly = {
  customerId: '100000844',
  actualCampaignName: Names.OSTELO_CLUB_MONTHLY_2024,
  active: true,
  monthThreshold: null,
  actualTiers: ladder(PERCENTAGE, [
    ...lowerRates,
    [PLATINUM, 80_000, 99_999, 1.6, COMPLETED],
    ['PLUS', 100_000, 200_000, 1.8, COMPLETED],
  ]),
  eligibleForNextLevel: false,
};

export const PELVAR_MONTHLY_RESPONSE_MOCK: CampaignSpending = {
  ...monthly,
  totalAmount: 125_000,
  campaignName: Names.PELVAR_MONTHLY_2024,
  maxCap: '1500',
  tiers: ladder(POINTS, [
    [NO_TIER, 0, 19_999, 0, NOT_STARTED],
    [BRONZE, 20_000, 39_999, 100, IN_PROGRESS],
    [SILVER, 40_000, 59_999, 300, IN_PROGRESS],
    [GOLD, 60_000, 79_999, 600, IN_PROGRESS],
    [PLATINUM, 80_000, 99_999, 1000, IN_PROGRESS],
    [DIAMOND, 100_000, null, 1500, COMPLETED],
  ]),
  estimatedPoints: 1500,
};

export const OSTELO_CLUB_MONTHLY_RESPONSE_MOCK: CampaignSpending = {
  ...monthly,
  totalAmount: 110_000,
  campaignName: Names.OSTELO_CLUB_MONTHLY_2024,
  maxCap: '1600',
  tiers: ladder(PERCENTAGE, [...lowerRates, [PLATINUM, 80_000, 100_000, 1.6, COMPLETED]]),
  estimatedPoints: 1600,
};

export const purchases = ['2024-02-15T19:00:00.000Z', '2024-02-13T19:00:00.000Z'].map((date) => ({
  transactionId: 7212024,
  channel: 'Quorex',
  date,
  amount: '700',
  storeId: '58',
}));
