import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { setIsCreatedAccFromCheckoutFlow } from '@/features/account/actions';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { requestCheckoutAction } from '@/features/checkout/actions';
import { Routes } from '@/navigation/routes';
import { WebViewType } from '../../constants';
import type { Leave } from '../../hooks/useLeave';
import type { WebViewParams } from '../../types';
import type { useWaysOut } from './useWaysOut';

type Options = { params: WebViewParams; leave: Leave; ways: ReturnType<typeof useWaysOut> };

/** After a sign-in, opens the screen that the customer wanted. Closes a checkout if the customer is signed out. */
export function useAuthorisationWatch({ params: { type, prevRoute }, leave, ways }: Options) {
  const dispatch = useDispatch();
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const wasSignedIn = useRef(isSignedIn);

  function continueSignedIn() {
    if (type === WebViewType.register) {
      if (prevRoute !== Routes.Basket) return leave(ways.onboarding);
      dispatch(setIsCreatedAccFromCheckoutFlow(true));
    }
    if (prevRoute === Routes.Basket) dispatch(requestCheckoutAction({ isOnAuthorised: true }));
    else if (prevRoute === Routes.OrderList) leave({ name: Routes.Orders });
    else if (prevRoute === Routes.FavouriteList || prevRoute === Routes.Shopping) leave({ name: prevRoute });
  }

  const check = useEffectEvent(() => {
    const hasSignedIn = isSignedIn && !wasSignedIn.current;
    wasSignedIn.current = isSignedIn;
    // In a checkout, `prevRoute` is the screen to return to, not the screen to open after a sign-in.
    if (type !== WebViewType.checkout) return hasSignedIn && continueSignedIn();
    if (!isSignedIn) leave(ways.origin);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these may send the user on
  useEffect(() => void check(), [isSignedIn, type]);
}
