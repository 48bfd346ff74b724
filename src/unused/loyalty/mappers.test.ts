import { olderProgrammes, type Programme, programmes } from '@backend/data/loyalty/programmes';
import type { CampaignSpending } from '@/features/loyalty/types';
import { translator } from '@/localisation/translator';
import {
  type AchievementRule,
  getAchievementDetailedState,
  getQuarterlyAchievementDetailedState,
} from './achievementStates';
import {
  mapCampignsQuarterlyToSliderSalesAchievementQuarterlyProps,
  mapCampignsToSliderSalesAchievementProps,
} from './sliderProps';
import { getTierSpacing } from './tiers';

const DECEMBER = new Date(2025, 11, 10);
const t = translator.t;

function record(campaignName: string, totalAmount: number, more: Partial<CampaignSpending> = {}) {
  const { tiers, maxCap } = (programmes.get(campaignName) ?? olderProgrammes.get(campaignName)) as Programme;
  return {
    campaignName,
    totalAmount,
    tiers,
    maxCap: String(maxCap),
    estimatedPoints: 1234,
    ...more,
  } as CampaignSpending;
}

const rules = (
  type: AchievementRule['achievement']['type'],
  low: number,
  high: number,
  top = 20_000,
): AchievementRule[] => [
  { range: [10_000, top - 1], achievement: { type, value: low } },
  { range: [top], achievement: { type, value: high } },
];

test.each([
  [
    9999,
    rules('fixed', 100, 300),
    { currentAchievementPoints: 0, currentTier: 0, needSpendSumToNextTier: 1 },
  ],
  [
    15_000,
    rules('fixed', 100, 300),
    { currentAchievementPoints: 100, currentTier: 1, needSpendSumToNextTier: 5000, percent: 75 },
  ],
  [
    26_000,
    rules('fixed', 100, 900),
    { currentAchievementPoints: 600, currentTier: 2, isTopTierReached: true, percent: 100 },
  ],
  [30_000, rules('fixed-multiple', 100, 250), { currentAchievementPoints: 300 }],
  [45_000, rules('fixed-multiple', 100, 250), { currentAchievementPoints: 500 }],
  [29_000, rules('percent', 1.25, 2, 100_000), { currentAchievementPoints: 363, percent: 29 }],
])(
  'a customer who has spent %d baht gets the right points and tier, with at most 600 points',
  (spent, achievementRules, expected) => {
    expect(getAchievementDetailedState(600, spent, achievementRules)).toMatchObject(expected);
  },
);

test.each([
  [9, [0, 0, 0], { isFailedCampaign: false, isSucceededFirstMonth: false }],
  [10, [9999, 50_000, 0], { isFailedCampaign: true, currentAchievementPoints: 0 }],
  [
    11,
    [10_000, 10_000, 9999],
    { isFailedCampaign: false, isSucceededCampaign: false, currentAchievementPoints: 0 },
  ],
  [11, [10_000, 10_000, 10_000], { isSucceededCampaign: true, currentAchievementPoints: 300 }],
])(
  "a quarterly campaign has the right state in month %d (January is 0) if the months' amounts are %j",
  (month, amounts, expected) => {
    const totalAmountQuarterly = amounts.map((totalAmount) => ({ month: '', totalAmount }));
    const quarter = record('PELVAR_QUARTERLY', 45_000, { monthThreshold: 10_000, totalAmountQuarterly });
    const states = mapCampignsQuarterlyToSliderSalesAchievementQuarterlyProps([quarter], t).map((slide) =>
      getQuarterlyAchievementDetailedState(slide, new Date(2025, month, 1)),
    );
    expect(states).toMatchObject([expected]);
  },
);

test("a campaign's slide leaves out the lowest tier, and treats a points limit of 0 as no limit", () => {
  expect(mapCampignsToSliderSalesAchievementProps([record('DRY_FOOD', 2000)], t, DECEMBER)).toMatchObject([
    {
      maxCap: Number.POSITIVE_INFINITY,
      month: 'December 2025',
      achievementRules: [
        { range: [30_000, 49_999], achievement: { type: 'fixed-multiple', value: 300 } },
        { range: [50_000] },
      ],
    },
  ]);
});

test.each([
  [20_000, 100_000, -16],
  [60_000, 100_000, 144],
  [100_000, 100_000, 304],
  [20_000, 20_000, -16],
])('the badge of a tier from %d baht, on a bar up to %d baht, has the left offset %d', (from, top, left) => {
  expect(getTierSpacing({ from }, 20_000, top, 320, 32)).toBe(left);
});
