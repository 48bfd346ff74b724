/*
 * Holds the text of a code field and announces each accepted code once. Redeeming sends the text
 * through `useCodeActivation`; when the attempt turns accepted, the effect shows the toast and
 * calls `onSuccess`. The text and the stored result stay until the toast hides.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { LOYALTY_BASKET_QORPOINT_PROMOTION_ENABLE } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getCurrentRouteName } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { useDefaultCardNumber } from '../../useDefaultCardNumber';
import { showActivationToast } from './activationToast';
import { useCodeActivation } from './useCodeActivation';

/** The state and the handlers of the code field in the basket and on the basket's promotions page. */
export function useLoyaltyRedeemAction({
  onSuccess,
  pageName,
}: {
  onSuccess?: () => void;
  pageName?: string;
}) {
  const dispatch = useDispatch();
  const tovakCard = useDefaultCardNumber();
  const {
    attempt: { isBusy: loading, isAccepted, openCode, code: sentCode },
    triggerInitialCall,
    handleActivateButtonPress,
  } = useCodeActivation(Routes.BasketQorPointsPromotions, pageName);
  const [code, setCode] = useState(openCode);

  // Shows the message even if the customer has opened another tab.
  const announce = useEffectEvent(() => {
    showActivationToast(dispatch, {
      tovakCard,
      pageName,
      invites:
        getFeatureToggle(LOYALTY_BASKET_QORPOINT_PROMOTION_ENABLE) &&
        getCurrentRouteName() === Routes.BasketMain,
      onHide() {
        // Keeps a code typed while the toast was visible: after `BONUS50` was sent, a typed
        // `WELCOME100` stays.
        setCode((typed) => (typed === sentCode ? '' : typed));
        triggerInitialCall();
      },
    });
    onSuccess?.();
  });
  // Each new attempt first resets `isAccepted` to false, so the next success runs this again.
  useEffect(() => {
    if (isAccepted) announce();
  }, [isAccepted]);

  return { handleRedeem: () => handleActivateButtonPress(code), code, setCode, loading };
}
