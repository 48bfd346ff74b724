/*
 * Decides how a tier looks and which tier a spending amount belongs to. `look` builds the entries
 * of two maps, and `tierByCampaignName` picks the map by campaign and then the entry by tier. The
 * amount is used in two other ways: `reachedTierIndex` searches a given list, which must be in
 * ascending order, and gives 0 if no limit is reached or the list is empty, while `badgeOfMonth`
 * compares with the fixed limits below.
 */
import type { ComponentType } from 'react';
import { ownValue } from '@/core/ownValue';
import { colors } from '@/design/tokens/colors';
import {
  TierBlueDiamond,
  TierBronze,
  TierDiamond,
  TierGold,
  TierGreyDiamond,
  TierMember,
  TierNo,
  TierPinkDiamond,
  TierPlatinum,
  TierSilver,
} from '@/icons';
import type { TextKey } from '@/localisation/textKey';
import { AchievementCampaingsNames, type CampaignTiers } from '../loyaltyEnums';
import type { Translate } from '../monthNames';
import type { CampaignTier } from '../types';

export type TierBadge = ComponentType<{ size?: number }>;

export type TierLook = {
  /**
   * A function, because the maps are built when the module loads. The text is translated only when
   * the function is called, with the caller's `t`.
   */
  name: (t: Translate) => string;
  color: string;
  Icon: TierBadge;
  /** The badge of the next tier. A top tier has none. */
  TargetIcon?: TierBadge;
  showProgressIcon: boolean;
};

/**
 * Narrows the translation keys to those of tier names, so `look` rejects other texts.
 */
type TierName = TextKey & `loyalty.tiers.${string}`;

const look = (key: TierName, color: string, Icon: TierBadge, TargetIcon?: TierBadge): TierLook => ({
  name: (t) => t(key),
  color,
  Icon,
  TargetIcon,
  showProgressIcon: true,
});

const PELVAR = colors.tds_global_color_orange;
const PELVAR_PLUS = colors.tds_global_color_red_70;
const OSTELO = colors.fg_ostelo_club;

/**
 * Serves both Pelvar campaigns, and the colour tells their tiers apart. `MEMBER` looks like
 * `NO_TIER` but hides the progress icon; its override must follow the spread to take effect. Each
 * `TargetIcon` is the badge of the next tier, so a new tier also changes the entry before it.
 */
const PELVAR_CAMPAIGN_TIERS_MAP: Partial<Record<CampaignTiers, TierLook>> = {
  NO_TIER: look('loyalty.tiers.no', PELVAR, TierMember, TierBronze),
  MEMBER: { ...look('loyalty.tiers.no', PELVAR, TierMember, TierBronze), showProgressIcon: false },
  BRONZE: look('loyalty.tiers.bronze', PELVAR, TierBronze, TierSilver),
  SILVER: look('loyalty.tiers.silver', PELVAR, TierSilver, TierGold),
  GOLD: look('loyalty.tiers.gold', PELVAR, TierGold, TierPlatinum),
  PLATINUM: look('loyalty.tiers.platinum', PELVAR, TierPlatinum, TierDiamond),
  DIAMOND: look('loyalty.tiers.diamond', PELVAR, TierDiamond),
  PELVAR_PLUS_MONTHLY_2024: look('loyalty.tiers.pelvarPlus', PELVAR, TierGreyDiamond),
  GREY_DIAMOND: look('loyalty.tiers.greyDiamond', PELVAR_PLUS, TierGreyDiamond, TierBlueDiamond),
  BLUE_DIAMOND: look('loyalty.tiers.blueDiamond', PELVAR_PLUS, TierBlueDiamond, TierPinkDiamond),
  PINK_DIAMOND: look('loyalty.tiers.pinkDiamond', PELVAR_PLUS, TierPinkDiamond),
};

const OSTELO_CAMPAIGN_TIERS_MAP: Partial<Record<CampaignTiers, TierLook>> = {
  NO_TIER: { ...look('loyalty.tiers.no', OSTELO, TierNo, TierBronze), showProgressIcon: false },
  BRONZE: look('loyalty.tiers.bronze', OSTELO, TierBronze, TierSilver),
  SILVER: look('loyalty.tiers.silver', OSTELO, TierSilver, TierGold),
  GOLD: look('loyalty.tiers.gold', OSTELO, TierGold, TierPlatinum),
  PLATINUM: look('loyalty.tiers.platinum', colors.fg_badge_platinum, TierPlatinum),
};

const TIER_MAPS = {
  PELVAR_MONTHLY_2024: PELVAR_CAMPAIGN_TIERS_MAP,
  PELVAR_PLUS_MONTHLY_2024: PELVAR_CAMPAIGN_TIERS_MAP,
  OSTELO_CLUB_MONTHLY_2024: OSTELO_CAMPAIGN_TIERS_MAP,
};

/**
 * An unknown campaign is replaced by an empty map, so the second lookup still has an object to
 * search.
 */
export const tierByCampaignName = (campaignName: string, tierName?: string): TierLook | undefined =>
  ownValue(ownValue(TIER_MAPS, campaignName) ?? {}, tierName);

/**
 * Returns the index of the last tier whose lower limit is reached. Ignores the upper limits, because an amount such as
 * 39,999.50 lies between two tiers.
 */
export const reachedTierIndex = (tiers: readonly CampaignTier[], amount: number) =>
  Math.max(
    tiers.findLastIndex(({ from }) => from <= amount),
    0,
  );

// Spending in baht per calendar month
const BRONZE_LOWER_LIMIT = 20_000;
/**
 * This limit and the ones below repeat the lower limits shown as texts in `signUpDetails.ts`, so
 * change them together.
 */
export const SILVER_LOWER_LIMIT = 40_000;
export const GOLD_LOWER_LIMIT = 60_000;
export const PLATINUM_LOWER_LIMIT = 80_000;
export const DIAMOND_LOWER_LIMIT = 100_000;

/** Returns the badge for a month's spending. Uses the tier's name if it is known, and the amount otherwise. */
export function badgeOfMonth(amount: number, campaignName: string, tierName?: string): TierBadge | undefined {
  // Written as a negation so that `NaN` also returns here. With `amount < BRONZE_LOWER_LIMIT` it
  // would pass, fail each later comparison and end up as bronze.
  if (!(amount >= BRONZE_LOWER_LIMIT)) return undefined;
  const named = ownValue(PELVAR_CAMPAIGN_TIERS_MAP, tierName);
  if (named) return named.Icon;
  // Only this campaign has a diamond badge by amount. For 120,000 without a known tier name, other
  // campaigns go on to platinum.
  if (amount >= DIAMOND_LOWER_LIMIT && campaignName === AchievementCampaingsNames.PELVAR_MONTHLY_2024)
    return TierDiamond;
  // The checks run from the highest limit down, so the first match is the right one: 65,000 fails
  // here and gets gold.
  if (amount >= PLATINUM_LOWER_LIMIT) return TierPlatinum;
  if (amount >= GOLD_LOWER_LIMIT) return TierGold;
  return amount >= SILVER_LOWER_LIMIT ? TierSilver : TierBronze;
}

const rulesOf = (list: 'pelvarRuleList' | 'osteloRuleList') =>
  (['ruleOne', 'ruleTwo', 'ruleThree', 'ruleFour'] as const).map(
    (rule): TextKey => `loyalty.${list}.${rule}`,
  );

export const TIER_LIST_PELVAR = rulesOf('pelvarRuleList');
export const TIER_LIST_OSTELO = rulesOf('osteloRuleList');
