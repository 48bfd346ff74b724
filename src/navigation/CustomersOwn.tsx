import { Fragment, type PropsWithChildren, useState } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken, selectAccountCustomerId } from '@/features/account/selectors';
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

export const isCustomersOwn = (name: string) => OWN.some((own) => own === name);

/** Signing in is no departure: what a visitor has typed stays. */
function useDepartures() {
  const customerId = useAppSelector(selectAccountCustomerId);
  const [held, setHeld] = useState({ customerId, departures: 0 });
  if (held.customerId !== customerId)
    setHeld({ customerId, departures: held.departures + Number(Boolean(held.customerId)) });
  return held.departures;
}

/**
 * A link may bring a visitor here. And a session may end, or somebody else sign in, while the screen is open: the next
 * customer meets it as new.
 */
export function CustomersOwn({ children, ...props }: PropsWithChildren<ScreenProps>) {
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const departures = useDepartures();
  if (!isSignedIn && !OPEN_TO_VISITORS.includes(props.route.name)) return <NoAccount {...props} />;
  return <Fragment key={departures}>{children}</Fragment>;
}
