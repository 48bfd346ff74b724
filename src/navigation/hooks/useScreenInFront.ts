import { useEffect, useEffectEvent } from 'react';
import { navigationRef, screenInFront } from '../navigationRef';
import { takeChoiceOfPlace } from '../routers';
import { Routes } from '../routes';

/** These screens hold navigators: for a moment they are in front themselves, until their first screen has come. */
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

type Change = {
  from?: string;
  to: string;
  /** A place was chosen, as by a tab. */
  isChosen: boolean;
};

/** Tells, by their keys, each time that another screen has come to the front. */
export function useScreenInFront(onChange: (change: Change) => void) {
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    let shown: string | undefined;
    function look() {
      const front = screenInFront();
      if (!front?.key || HOLDERS.includes(front.name)) return;
      const change = { from: shown, to: front.key, isChosen: takeChoiceOfPlace() };
      if (change.to === change.from) return;
      shown = change.to;
      tell(change);
    }
    look();
    return navigationRef.addListener('state', look);
  }, []);
}
