import { CommonActions } from '@react-navigation/native';
import { Fragment, type PropsWithChildren, useEffect, useState } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken, selectAccountCustomerId } from '@/features/account/selectors';
import { sharesCookies } from '@/features/webView/addresses';
import type { WebViewParams } from '@/features/webView/types';
import { type RouteName, Routes } from './routes';
import { screens } from './screens';
import type { ScreenProps } from './types';

const NoAccount = screens[Routes.NoAccount];

/** What is typed and chosen on these is the customer's own. */
const OWN: RouteName[] = [
  Routes.BankInfo,
  Routes.RefundOptions,
  Routes.TmwRegistration,
  Routes.MyDocumentsV2,
  Routes.BusinessUpload,
  Routes.BusinessDetails,
];
/** Its session may still be on its way after a registration. */
const OPEN_TO_VISITORS: RouteName[] = [Routes.BusinessDetails];

/** They show what the service has sent to the customer who opened them. */
const WEB_PAGES: RouteName[] = [Routes.WebView, Routes.WebViewV2, Routes.SuggestedList];

const isAmong = (routes: RouteName[], name: string) => routes.some((route) => route === name);

/** Signing in is no departure: what a visitor has typed stays. */
function useDepartures() {
  const customerId = useAppSelector(selectAccountCustomerId);
  const [held, setHeld] = useState({ customerId, departures: 0 });
  if (held.customerId !== customerId)
    setHeld({ customerId, departures: held.departures + Number(Boolean(held.customerId)) });
  return held.departures;
}

/** What is the customer's own on a screen goes with them. */
export function CustomersOwn(props: PropsWithChildren<ScreenProps>) {
  if (isAmong(OWN, props.route.name)) return <OwnScreen {...props} />;
  return isAmong(WEB_PAGES, props.route.name) ? <OwnWebPage {...props} /> : props.children;
}

/** A page that lies open is gone before the next customer's record has come, unless they sign in on it. */
function OwnWebPage({ children, navigation, route }: PropsWithChildren<ScreenProps>) {
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const customerId = useAppSelector(selectAccountCustomerId);
  const [owner, setOwner] = useState(customerId);
  if (!owner && customerId) setOwner(customerId);
  const { directUrl } = (route.params ?? {}) as WebViewParams;
  const isAnothers = isSignedIn && !!owner && owner !== customerId && sharesCookies(String(directUrl));

  useEffect(() => {
    if (!isAnothers) return;
    navigation.dispatch((state) => {
      const routes = state.routes.filter(({ key }) => key !== route.key);
      const rest = routes.length > 0 ? routes : [{ name: Routes.Main }];
      return CommonActions.reset({ ...state, routes: rest, index: rest.length - 1 });
    });
  }, [isAnothers, navigation, route.key]);
  return isAnothers ? null : children;
}

/**
 * A link may bring a visitor here. And a session may end, or somebody else sign in, while the screen is open: the next
 * customer meets it as new.
 */
function OwnScreen({ children, ...props }: PropsWithChildren<ScreenProps>) {
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const departures = useDepartures();
  if (!isSignedIn && !isAmong(OPEN_TO_VISITORS, props.route.name)) return <NoAccount {...props} />;
  return <Fragment key={departures}>{children}</Fragment>;
}
