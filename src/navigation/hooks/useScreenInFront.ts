import { useEffect, useEffectEvent } from 'react';
import { navigationRef, screenInFront } from '../navigationRef';
import { Routes } from '../routes';

/** They hold navigators: for a moment they are in front themselves, until their first screen has come. */
const HOLDERS: readonly string[] = [
  Routes.Main,
  Routes.Shopping,
  Routes.Express,
  Routes.Favourites,
  Routes.Basket,
  Routes.Orders,
  Routes.More,
  Routes.Loyalty,
  Routes.LoyaltyRewardsCampaign,
  Routes.BusinessOnboarding,
];

/** Tells, by their keys, each time that another screen has come to the front. */
export function useScreenInFront(onChange: (from: string | undefined, to: string) => void) {
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    let shown: string | undefined;
    function look() {
      const front = screenInFront();
      if (!front?.key || HOLDERS.includes(front.name) || front.key === shown) return;
      const from = shown;
      shown = front.key;
      tell(from, front.key);
    }
    look();
    return navigationRef.addListener('state', look);
  }, []);
}
