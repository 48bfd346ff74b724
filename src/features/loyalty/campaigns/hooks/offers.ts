import type { Action } from '@reduxjs/toolkit';
import { CAMPAIGNS_SIGN_UP_V2_ENABLED, CAMPAIGNS_SIGN_UP_V3_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { useLoadWhen } from '@/core/useLoadWhen';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { useLanguage } from '@/localisation/locale';
import { getCustomerCampaignDetailsAction, getCustomerRegistrationAction } from '../../actions';
import { useDefaultCardNumber } from '../../useDefaultCardNumber';
import { type AchievementSalesList, getLegalCampaignState } from '../getLegalCampaignState';
import { PROGRAMMES, type ProgrammeName } from '../programmes';

/** Returns the campaigns in `PROGRAMMES` that the member may join and has not joined yet. */
export function useOpenProgrammes(campaigns: AchievementSalesList) {
  const isEnabled = useFeatureToggle(CAMPAIGNS_SIGN_UP_V2_ENABLED);
  const legal = getLegalCampaignState(campaigns);
  const isOpen = {
    PELVAR_MONTHLY_2024: legal.isPelvarEligible && !legal.isPelvarRegistered,
    OSTELO_CLUB_MONTHLY_2024: legal.isOsteloEligible && !legal.isOsteloRegistered,
  };
  return (Object.keys(PROGRAMMES) as ProgrammeName[]).filter((name) => isEnabled && isOpen[name]);
}

const NONE: never[] = [];

/** Loads campaigns whose texts come from the service. Returns the current language, or undefined if the feature is off. */
function useWorded(load: () => Action) {
  const isEnabled = useFeatureToggle(CAMPAIGNS_SIGN_UP_V3_ENABLED);
  const token = useAppSelector(selectAccountAccessToken);
  const cardNumber = useDefaultCardNumber();
  const language = useLanguage();
  useLoadWhen(isEnabled && token, load, [cardNumber]);
  return isEnabled ? language : undefined;
}

/** Returns the campaigns that the member can sign up for, or undefined until they are loaded in the current language. */
export function useAnsweredRegistrations() {
  const language = useWorded(getCustomerRegistrationAction);
  return useAppSelector((state) =>
    language ? state.loyalty.campaignOffers.registrations[language] : undefined,
  );
}

export const useRegistrations = () => useAnsweredRegistrations() ?? NONE;

export function useCampaignDetails() {
  const language = useWorded(getCustomerCampaignDetailsAction);
  return useAppSelector((state) => (language && state.loyalty.campaignOffers.details[language]) || NONE);
}
