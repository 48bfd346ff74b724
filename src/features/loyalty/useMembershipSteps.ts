import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/storeHooks';
import { onPressCreateTMID, onPressLoginV2 } from '@/features/account/launchers';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectSessionId } from '@/features/auth/selectors';
import { selectMultiStoreZipcode } from '@/features/location/selectors';
import { getMemberShipCardSelector, selectCardsStanding } from '@/features/membership/selectors';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';

/** What stands between a visitor and the use of points. Both steps lead back to the screen. */
export function useMembershipSteps() {
  const navigation = useNavigation<AppNavigation>();
  const zipcode = useAppSelector(selectMultiStoreZipcode);
  const sessionId = useAppSelector(selectSessionId);
  const isLoggedIn = useAppSelector((state) => !!selectAccountAccessToken(state));
  // While the cards are not known, the service decides.
  const isMembershipActive = useAppSelector(
    (state) => selectCardsStanding(state) !== 'loaded' || !!getMemberShipCardSelector(state)[0]?.cardNumber,
  );

  return {
    isLoggedIn,
    isMembershipActive,
    logIn: () => onPressLoginV2({ navigation, zipcode }),
    becomeMember: () =>
      isMembershipActive
        ? navigation.navigate(Routes.AccountLinkage)
        : onPressCreateTMID({ navigation, sessionId }),
  };
}
