/**
 * Describes the loyalty campaigns as ladders of spending tiers and calculates the points that a
 * member's spending earns. `ladder` turns short lists of lower limits into complete tiers, the two
 * maps hold the campaigns by name, and `rewardFor` finds the tier reached and applies its reward
 * and the campaign's cap. Steps must be listed in ascending order, since both functions rely on
 * it.
 */
export type Tier = { name: string; from: number; to: number | null; rewardType: string; rewardValue: number };
/**
 * A `maxCap` of 0 means no cap. `initialPoints` counts only towards percentage rewards, and
 * `nextLevel` is the key of another programme.
 */
export type Programme = { maxCap: number; tiers: Tier[]; initialPoints?: number; nextLevel?: string };

/** Creates the tiers from their lower limits. Each tier ends where the next one begins. */
const ladder = (
  rewardType: string,
  steps: [name: string, from: number, reward: number][],
  top: number | null = null,
): Tier[] =>
  steps.map(([name, from, rewardValue], index) => {
    // Undefined for the last step, which then ends at `top`, or has no end if that is null.
    const next = steps[index + 1];
    // BRONZE from 20,000 with SILVER from 40,000 ends at 39,999.
    return { name, from, to: next ? next[1] - 1 : top, rewardType, rewardValue };
  });

export const PELVAR = 'PELVAR_MONTHLY_2024';
export const PELVAR_PLUS = 'PELVAR_PLUS_MONTHLY_2024';
export const OSTELO = 'OSTELO_CLUB_MONTHLY_2024';

export const pelvar: Programme = {
  maxCap: 1500,
  nextLevel: PELVAR_PLUS,
  tiers: ladder('POINTS', [
    ['NO_TIER', 0, 0],
    ['BRONZE', 20_000, 100],
    ['SILVER', 40_000, 300],
    ['GOLD', 60_000, 600],
    ['PLATINUM', 80_000, 1000],
    ['DIAMOND', 100_000, 1500],
  ]),
};

/** The campaigns that members can join, by name. */
export const programmes = new Map<string, Programme>([
  [PELVAR, pelvar],
  [
    PELVAR_PLUS,
    {
      maxCap: 11_500,
      initialPoints: 1500,
      tiers: ladder(
        'PERCENTAGE',
        [
          ['NO_TIER', 0, 0],
          ['GREY_DIAMOND', 100_000, 0.25],
          ['BLUE_DIAMOND', 200_000, 0.5],
          ['PINK_DIAMOND', 500_000, 1],
        ],
        1_000_000,
      ),
    },
  ],
  [
    OSTELO,
    {
      maxCap: 1600,
      tiers: ladder(
        'PERCENTAGE',
        [
          ['NO_TIER', 0, 0],
          ['BRONZE', 20_000, 1],
          ['SILVER', 40_000, 1.2],
          ['GOLD', 60_000, 1.4],
          ['PLATINUM', 80_000, 1.6],
        ],
        100_000,
      ),
    },
  ],
]);

/** Older campaigns, in which all members took part without joining. */
export const olderProgrammes = new Map<string, Programme>([
  [
    'FRESH_FOOD',
    {
      maxCap: 960,
      tiers: ladder('PERCENTAGE', [
        ['TIER_0', 0, 0],
        ['TIER_1', 10_000, 1],
        ['TIER_2', 20_000, 1.5],
        ['TIER_3', 30_000, 2],
      ]),
    },
  ],
  [
    'DRY_FOOD',
    {
      maxCap: 0,
      tiers: ladder('POINTS', [
        ['TIER_0', 0, 0],
        ['TIER_1', 30_000, 300],
        ['TIER_2', 50_000, 500],
      ]),
    },
  ],
  [
    'PELVAR_MONTHLY',
    {
      maxCap: 750,
      tiers: ladder('POINTS', [
        ['TIER_0', 0, 0],
        ['TIER_1', 10_000, 150],
        ['TIER_2', 30_000, 750],
      ]),
    },
  ],
  [
    'PELVAR_QUARTERLY',
    {
      maxCap: 900,
      tiers: ladder('POINTS', [
        ['TIER_0', 0, 0],
        ['TIER_1', 30_000, 300],
        ['TIER_2', 60_000, 600],
        ['TIER_3', 90_000, 900],
      ]),
    },
  ],
]);

/**
 * With 250,000 spent in `PELVAR_PLUS`, the tier is BLUE_DIAMOND and the result 1500 + 250,000 ×
 * 0.5 / 100 = 2750.
 */
export function rewardFor({ tiers, maxCap, initialPoints = 0 }: Programme, spent: number) {
  // Compares only `from`, so spending above the top tier's `to` still earns that tier.
  const tier = tiers.findLast(({ from }) => from <= spent);
  // Leaves before `initialPoints` is added, so 50,000 spent in `PELVAR_PLUS` earns 0, not 1500.
  if (!tier?.rewardValue) return 0;
  const points =
    tier.rewardType === 'POINTS' ? tier.rewardValue : initialPoints + (spent * tier.rewardValue) / 100;
  // With 150,000 spent, `OSTELO` gives 2400, capped to 1600. The cap of 0 in DRY_FOOD falls back
  // to `points`, so its 500 stay 500.
  return Math.min(Math.round(points), maxCap || points);
}
