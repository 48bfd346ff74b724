import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { setIsCreatedAccFromCheckoutFlow } from '@/features/account/actions';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { requestCheckoutAction } from '@/features/checkout/actions';
import { Routes } from '@/navigation/routes';
import { WebViewType } from '../../constants';
import type { ChainProps } from './types';

type Options = Pick<ChainProps, 'params' | 'exit' | 'onClose'> & { startOnboarding: () => void };

/** Takes a user who has signed in on to where they were going, and one who is signed out off the checkout. */
export function useAuthorisationWatch({
  params: { type, prevRoute },
  exit,
  onClose,
  startOnboarding,
}: Options) {
  const dispatch = useDispatch();
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));

  function continueSignedIn() {
    exit.setClosing();
    // A checkout's `prevRoute` says where closing it leads, not where a sign-in was headed.
    if (type === WebViewType.checkout) return;
    if (type === WebViewType.register) {
      if (prevRoute !== Routes.Basket) return startOnboarding();
      dispatch(setIsCreatedAccFromCheckoutFlow(true));
    }
    if (prevRoute === Routes.Basket) dispatch(requestCheckoutAction({ isOnAuthorised: true }));
    else if (prevRoute === Routes.OrderList) exit.to(Routes.Orders);
    else if (prevRoute === Routes.FavouriteList || prevRoute === Routes.Shopping) exit.to(prevRoute);
  }

  const check = useEffectEvent((signedIn: boolean, isCheckout: boolean) => {
    if (signedIn && !exit.isClosing()) continueSignedIn();
    if (!signedIn && isCheckout) onClose(true);
  });
  useEffect(() => check(isSignedIn, type === WebViewType.checkout), [isSignedIn, type]);
}
