import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/storeHooks';
import { onPressCreateTMID, onPressLoginV2 } from '@/features/account/launchers';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectSessionId } from '@/features/auth/selectors';
import { selectMultiStoreZipcode } from '@/features/location/selectors';
import { getMemberShipCardSelector, selectCardsStanding } from '@/features/membership/selectors';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';

/**
 * The steps that a visitor needs before they can use points: sign in, and become a member. Both steps lead back to the current
 * screen.
 */
export function useMembershipSteps() {
  const navigation = useNavigation<AppNavigation>();
  const zipcode = useAppSelector(selectMultiStoreZipcode);
  const sessionId = useAppSelector(selectSessionId);
  const isLoggedIn = useAppSelector((state) => !!selectAccountAccessToken(state));
  // Treats the customer as a member until the cards are loaded, so that a member is not asked to become a member again.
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
