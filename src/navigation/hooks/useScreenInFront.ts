import { useEffect, useEffectEvent } from 'react';
import { navigationRef, screenInFront } from '../navigationRef';
import { takeChoiceOfPlace } from '../routers';
import { Routes } from '../routes';

/** Routes that contain navigators. Each of them is the current route for a moment, until its first inner screen is ready. */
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
  /**
   * True if the customer went directly to the new screen, for example with a tab. False if the customer went one step forward
   * or back.
   */
  isChosen: boolean;
};

/** Calls `onChange` each time another screen becomes visible. `from` and `to` are the keys of the two screens. */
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
