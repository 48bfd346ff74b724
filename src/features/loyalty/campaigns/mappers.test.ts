import { olderProgrammes, type Programme, programmes } from '@backend/data/loyalty/programmes';
import { TierBronze, TierDiamond, TierGold, TierPlatinum } from '@/icons';
import { translator } from '@/localisation/translator';
import type { CampaignSpending } from '../types';
import {
  mapCampaignAchievementProgressSectionProps,
  mapLoyaltyCampaignMegaLandingProps,
} from './progressProps';
import { badgeOfMonth } from './tiers';

const PELVAR = 'PELVAR_MONTHLY_2024';
const PLUS = 'PELVAR_PLUS_MONTHLY_2024';
const OSTELO = 'OSTELO_CLUB_MONTHLY_2024';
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

test.each([
  [
    record(PELVAR, 0),
    {
      currentTierIdx: 0,
      targetSales: 20_000,
      campaignAchievement: 'Reach Bronze tier to start earning 100 points',
    },
  ],
  [record(PELVAR, 39_999.5), { currentTierName: 'BRONZE', targetSales: 40_000, progress: 100 }],
  [
    record(PELVAR, 40_000),
    { currentTierName: 'SILVER', progress: 0, campaignAchievement: 'Get 1,234 points* on 5th January' },
  ],
  [
    record(PELVAR, 125_000),
    { isTopTierAchieved: true, targetSales: 100_000, progress: 100, currentAchievementPoints: 1500 },
  ],
  [
    record(OSTELO, 110_000),
    { currentAchievementPoints: 1600, campaignAchievement: 'Enjoy 1,234 points on 5th January' },
  ],
  [record(OSTELO, 110_000, { maxCap: undefined }), { currentAchievementPoints: 1760 }],
  [record(OSTELO, 110_000, { maxCap: 0 }), { currentAchievementPoints: 0 }],
  [record(PLUS, 200_000), { currentTierName: 'BLUE_DIAMOND', currentAchievementPoints: 2500 }],
])('calculates the progress of a campaign (case %#)', (spending, expected) => {
  expect(mapCampaignAchievementProgressSectionProps(spending, t, DECEMBER)).toMatchObject(expected);
});

test.each([
  [
    5000,
    0,
    'Spend <b>15,000฿<b> more to reach <b>Bronze tier<b> before 31 December 2025 and start earning Qor points.',
  ],
  [39_999.5, 24.999375, 'Spend <b>1฿<b> more to reach <b>Silver tier<b> before 31 December 2025.'],
  [125_000, 100, '<b>Congrats! You are on the top tier!<b>'],
])('tells how much is missing to the next tier at %d baht', (amount, progress, tierInfo) => {
  expect(mapLoyaltyCampaignMegaLandingProps(record(PELVAR, amount), t, DECEMBER)).toMatchObject({
    progress,
    tierInfo,
  });
});

test.each([
  [19_999, PELVAR, 'GOLD', undefined],
  [20_000, PELVAR, 'GOLD', TierGold],
  [39_999.5, PELVAR, undefined, TierBronze],
  [100_000, PELVAR, undefined, TierDiamond],
  [100_000, OSTELO, undefined, TierPlatinum],
])('returns the badge for %d baht in the campaign %s with the tier %s', (amount, campaign, tier, badge) => {
  expect(badgeOfMonth(amount, campaign, tier)).toBe(badge);
});
