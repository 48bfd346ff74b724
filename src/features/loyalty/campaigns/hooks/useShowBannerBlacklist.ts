import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountCustomerId } from '@/features/account/selectors';
import { useDefaultCardNumber } from '../../useDefaultCardNumber';
import { readClosedBanners, storeClosedBanner } from '../blacklist';

/** Returns the sign-up banners that this customer has closed for their default card, or null until they are loaded. */
export function useShowBannerBlacklist() {
  const userId = String(useAppSelector(selectAccountCustomerId) || '');
  const cardNumber = useDefaultCardNumber();
  const [closed, setClosed] = useState<string[] | null>(null);

  useEffect(() => {
    let isCurrent = true;
    const load = userId && cardNumber ? readClosedBanners(userId, cardNumber) : Promise.resolve([]);
    void load.then((names) => isCurrent && setClosed(names));
    return () => {
      isCurrent = false;
    };
  }, [userId, cardNumber]);

  function addCampaignToBlacklist(campaignName: string) {
    if (!userId || !cardNumber) return;
    setClosed((names) => [...(names ?? []), campaignName]);
    void storeClosedBanner(userId, cardNumber, campaignName);
  }

  return { dependedOnDefaultTovakCardBlacklistState: closed, addCampaignToBlacklist };
}
