// Unused. Instead, progress bars calculate the positions of their badges themselves.
import {
  DIAMOND_LOWER_LIMIT,
  GOLD_LOWER_LIMIT,
  PLATINUM_LOWER_LIMIT,
  SILVER_LOWER_LIMIT,
} from '@/features/loyalty/campaigns/tiers';
import type { CampaignTier } from '@/features/loyalty/types';

/**
 * Returns the left offset of a tier's badge, so that its centre is at the tier's lower limit. The bar covers the amounts from
 * `first` to `top` baht.
 */
export const getTierSpacing = (
  { from }: Pick<CampaignTier, 'from'>,
  first: number,
  top: number,
  barWidth: number,
  badgeSize: number,
) => (top > first ? ((from - first) / (top - first)) * barWidth : 0) - badgeSize / 2;

// The upper limits of the tiers in whole baht, only for display. The tier of an amount depends only on the lower limits.
export const BRONZE_UPPER_LIMIT = SILVER_LOWER_LIMIT - 1;

export const SILVER_UPPER_LIMIT = GOLD_LOWER_LIMIT - 1;
export const GOLD_UPPER_LIMIT = PLATINUM_LOWER_LIMIT - 1;
export const PLATINUM_UPPER_LIMIT = DIAMOND_LOWER_LIMIT - 1;
