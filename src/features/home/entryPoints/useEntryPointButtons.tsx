import { useTranslation } from 'react-i18next';
import { formatAmountWithThousandsSeparator } from '@/core/money';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectAppIsAuthDataWasFetched } from '@/features/app/selectors';
import { track } from '@/features/content/hooks/contentAnalytics';
import { selectBalance, selectHasBalanceFailed } from '@/features/loyalty/selectors';
import {
  selectHasDefaultTovakMemberCard,
  selectHasLinkedTovakMemberCard,
} from '@/features/membership/selectors';
import { TovakCoinIcon, TovakMemberCard } from '@/icons/table/commerce';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { EntryPoints } from '@/tracking/events';
import { useAuthorizeEntryPointData } from '../hooks/useAuthorizeEntryPointData';
import { selectIsTovakMember } from '../hooks/useTMIDEntryPointData';
import { trackOnPressEntryPointButton } from './trackEntryPoint';
import { ENTRY_BUTTON_ICON_SIZE, type EntryPointButtonData } from './types';

type Screen = { navigation: AppNavigation; routeName: string };

export function useLoyaltyPointsEntryPointData({ navigation, routeName }: Screen) {
  const points = useAppSelector(selectBalance);
  const hasFailed = useAppSelector(selectHasBalanceFailed);
  const isLoyaltyDataLoading = points === undefined && !hasFailed;
  const hasDashboard = useAppSelector(
    (state) => selectHasDefaultTovakMemberCard(state) && selectHasLinkedTovakMemberCard(state),
  );

  function onPressButton() {
    if (isLoyaltyDataLoading) return;
    if (hasDashboard) {
      track(AnalyticsEvents.Loyalty.DASHBOARD_START, { entryPoint: Routes.Shopping });
      const params = { previousRoute: Routes.Shopping };
      return navigation.navigate(Routes.Loyalty, { screen: Routes.LoyaltyReview, params });
    }
    track(AnalyticsEvents.Loyalty.DASHBOARD_NON_MEMBER, { tovakCard: '', entryPoint: routeName });
    const params = { previousRoute: routeName, analyticPageData: {} };
    navigation.navigate(Routes.AccountLinkage, { screen: Routes.MemberCardList, params });
  }
  return { points, isLoyaltyDataLoading, onPressButton };
}

const tracked = (button: EntryPointButtonData): EntryPointButtonData => ({
  ...button,
  onPress() {
    button.onPress();
    trackOnPressEntryPointButton(button.id);
  },
});

/** Returns the shortcuts: a member's points or a visitor's login, then `additionalButtons`, which track their own presses. */
export function useEntryPointButtons(screen: Screen & { additionalButtons: EntryPointButtonData[] }) {
  const { t } = useTranslation();
  const isSignedIn = useAppSelector((state) => !!selectAccountAccessToken(state));
  const isSessionKnown = useAppSelector(selectAppIsAuthDataWasFetched);
  const isMember = useAppSelector(selectIsTovakMember);
  const loyalty = useLoyaltyPointsEntryPointData(screen);
  const signIn = useAuthorizeEntryPointData(screen);
  // Shows "-" if the balance could not be loaded.
  const balance = loyalty.points === undefined ? '-' : formatAmountWithThousandsSeparator(loyalty.points);

  const pointsButton = tracked({
    id: EntryPoints.loyaltyPoints,
    title: `${balance} ${t('loyalty.label.points')}`,
    subtitle: balance,
    Icon: <TovakCoinIcon size={ENTRY_BUTTON_ICON_SIZE} />,
    loading: loyalty.isLoyaltyDataLoading || !isSessionKnown,
    onPress: loyalty.onPressButton,
  });
  const signInButton = tracked({
    id: EntryPoints.authorize,
    title: t('home.label.welcome'),
    subtitle: t('home.label.loginRegister'),
    Icon: <TovakMemberCard size={ENTRY_BUTTON_ICON_SIZE} />,
    loading: !isSessionKnown,
    onPress: signIn.onPressButton,
  });
  return [
    ...(isMember ? [pointsButton] : []),
    ...(isSignedIn ? [] : [signInButton]),
    ...screen.additionalButtons,
  ];
}
