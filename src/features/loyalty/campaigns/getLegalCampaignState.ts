import { CustomerCampaignName } from '../loyaltyEnums';
import type { UserCampaign } from '../types';

export type AchievementSalesList = Partial<
  Record<'eligibleCampaignsButNotRegistered' | 'registeredCampaigns', readonly UserCampaign[]>
>;

const named = (name: string, campaigns: readonly UserCampaign[] = []) =>
  campaigns.find(({ campaignName }) => campaignName?.includes(name));

const { PELVAR_MONTHLY_2024, OSTELO_CLUB_MONTHLY_2024 } = CustomerCampaignName;

/**
 * Returns whether the member may join the Pelvar and Ostelo campaigns, and whether the member has joined them. Despite its
 * name, `eligibleCampaignsButNotRegistered` also contains the campaigns that the member has joined.
 */
export function getLegalCampaignState({
  eligibleCampaignsButNotRegistered: eligible,
  registeredCampaigns,
}: AchievementSalesList = {}) {
  const pelvar = named(PELVAR_MONTHLY_2024, eligible);
  const ostelo = named(OSTELO_CLUB_MONTHLY_2024, eligible);
  return {
    isPelvarEligible: Boolean(pelvar),
    isPelvarRegistered: Boolean(named(PELVAR_MONTHLY_2024, registeredCampaigns)),
    pelvarLastRegDate: pelvar?.campaignRegistrationLastDate,
    isOsteloEligible: Boolean(ostelo),
    isOsteloRegistered: Boolean(named(OSTELO_CLUB_MONTHLY_2024, registeredCampaigns)),
    osteloLastRegDate: ostelo?.campaignRegistrationLastDate,
  };
}
