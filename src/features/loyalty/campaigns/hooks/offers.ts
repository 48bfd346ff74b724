import { useState } from 'react';
import { CAMPAIGNS_SIGN_UP_V2_ENABLED, CAMPAIGNS_SIGN_UP_V3_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { useLanguage } from '@/localisation/locale';
import { getCustomerCampaignDetailsAction, getCustomerRegistrationAction } from '../../actions';
import { selectAchievementSalesList } from '../../selectors';
import type { CampaignRegistration, CustomerCampaignDetails } from '../../types';
import { useDefaultCardNumber } from '../../useDefaultCardNumber';
import { getLegalCampaignState } from '../getLegalCampaignState';
import { PROGRAMMES, type ProgrammeName } from '../programmes';

/** The fixed programmes that the member may join and has not joined. */
export function useOpenProgrammes() {
  const isEnabled = useFeatureToggle(CAMPAIGNS_SIGN_UP_V2_ENABLED);
  const legal = getLegalCampaignState(useAppSelector(selectAchievementSalesList));
  const isOpen = {
    PELVAR_MONTHLY_2024: legal.isPelvarEligible && !legal.isPelvarRegistered,
    OSTELO_CLUB_MONTHLY_2024: legal.isOsteloEligible && !legal.isOsteloRegistered,
  };
  return (Object.keys(PROGRAMMES) as ProgrammeName[]).filter((name) => isEnabled && isOpen[name]);
}

/** A list that the campaign service words for this member, card and language. Another customer never sees it. */
function useServiceList<Item>(ask: (payload: { callback: (items: Item[]) => void }) => { type: string }) {
  const isEnabled = useFeatureToggle(CAMPAIGNS_SIGN_UP_V3_ENABLED);
  const token = useAppSelector(selectAccountAccessToken);
  const cardNumber = useDefaultCardNumber();
  const language = useLanguage();
  const [held, setHeld] = useState({ cardNumber, items: [] as Item[] });

  useDispatchWhen(isEnabled && token, () => ask({ callback: (items) => setHeld({ cardNumber, items }) }), [
    token,
    cardNumber,
    language,
  ]);
  return isEnabled && held.cardNumber === cardNumber ? held.items : [];
}

export const useRegistrations = () => useServiceList<CampaignRegistration>(getCustomerRegistrationAction);
export const useCampaignDetails = () =>
  useServiceList<CustomerCampaignDetails>(getCustomerCampaignDetailsAction);
