import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { LOYALTY_BASKET_QORPOINT_PROMOTION_ENABLE } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { appLoadingSelector } from '@/features/app/selectors';
import { getCurrentRouteName } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { ActivateWelcomeCampaignResponseType } from '../../loyaltyEnums';
import { useDefaultCardNumber } from '../../useDefaultCardNumber';
import { selectCodeActivation } from '../selectors';
import { showActivationToast } from './activationToast';
import { useCodeActivation } from './useCodeActivation';

/** Drives the code field of the basket and of its promotions page. */
export function useLoyaltyRedeemAction({
  onSuccess,
  pageName,
}: {
  onSuccess?: () => void;
  pageName?: string;
}) {
  const dispatch = useDispatch();
  const tovakCard = useDefaultCardNumber();
  const loading = useAppSelector(appLoadingSelector);
  const isFocused = useIsFocused();
  const isAccepted = useAppSelector(
    (state) =>
      selectCodeActivation(state).isShowWelcomeCampaignBanner === ActivateWelcomeCampaignResponseType.SUCCESS,
  );
  const { triggerInitialCall, handleActivateButtonPress } = useCodeActivation(
    Routes.BasketQorPointsPromotions,
    pageName,
  );
  const [code, setCode] = useState('');

  // All forms share one state, and the basket's stays mounted under the dashboard: only the one in view reacts.
  const announce = useEffectEvent(() => {
    if (!isFocused) return;
    showActivationToast(dispatch, {
      tovakCard,
      pageName,
      invites:
        getFeatureToggle(LOYALTY_BASKET_QORPOINT_PROMOTION_ENABLE) &&
        getCurrentRouteName() === Routes.BasketMain,
      onHide() {
        setCode((typed) => (typed === code ? '' : typed));
        triggerInitialCall();
      },
    });
    onSuccess?.();
  });
  useEffect(() => {
    if (isAccepted) announce();
  }, [isAccepted]);

  function handleRedeem() {
    // A second code, sent while the first one's toast shows, must be a success of its own.
    if (isAccepted) triggerInitialCall();
    handleActivateButtonPress(code);
  }

  return { handleRedeem, code, setCode, loading };
}
