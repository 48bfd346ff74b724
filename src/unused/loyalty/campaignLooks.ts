// Unused. Instead, `campaigns/campaignLooks` defines the colours and titles of the campaigns.
import { ownValue } from '@/core/ownValue';
import { colors } from '@/design/tokens/colors';
import { LOOKS } from '@/features/loyalty/campaigns/campaignLooks';
import type { Translate } from '@/features/loyalty/monthNames';

export const modalTitleByCampaingName = (campaignName: string, t: Translate) =>
  t(ownValue(LOOKS, campaignName)?.modalTitle ?? 'loyalty.achievementSlider.modal.titleDF');

export const progressAccentColorByCampaingName = (campaignName: string) =>
  ownValue(LOOKS, campaignName)?.accent?.[0] ?? colors.tds_global_color_black;

export const progressAccentShadowColorByCampaingName = (campaignName: string) =>
  ownValue(LOOKS, campaignName)?.accent?.[1] ?? colors.tds_global_color_black;
