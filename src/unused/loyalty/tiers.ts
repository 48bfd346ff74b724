// Bars place their badges where they draw them.
import {
  DIAMOND_LOWER_LIMIT,
  GOLD_LOWER_LIMIT,
  PLATINUM_LOWER_LIMIT,
  SILVER_LOWER_LIMIT,
} from '@/features/loyalty/campaigns/tiers';
import type { CampaignTier } from '@/features/loyalty/types';

/** The left offset at which a tier's badge stands centred over its lower bound, on a bar from `first` to `top` baht. */
export const getTierSpacing = (
  { from }: Pick<CampaignTier, 'from'>,
  first: number,
  top: number,
  barWidth: number,
  badgeSize: number,
) => (top > first ? ((from - first) / (top - first)) * barWidth : 0) - badgeSize / 2;

// In whole baht, for texts. An amount is placed by the lower limits alone.
export const BRONZE_UPPER_LIMIT = SILVER_LOWER_LIMIT - 1;

export const SILVER_UPPER_LIMIT = GOLD_LOWER_LIMIT - 1;
export const GOLD_UPPER_LIMIT = PLATINUM_LOWER_LIMIT - 1;
export const PLATINUM_UPPER_LIMIT = DIAMOND_LOWER_LIMIT - 1;
