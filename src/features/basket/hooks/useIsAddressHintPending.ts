import {
  BASKET_ADDRESS_TOOLTIP_ENABLED,
  BASKET_DELIVERY_ADDRESS_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken, selectIsShownAddressComponent } from '@/features/account/selectors';

/** At a customer's first visit the basket dims to point at the delivery address. */
export function useIsAddressHintPending() {
  const hasHint = useFeatureToggle(BASKET_ADDRESS_TOOLTIP_ENABLED);
  const hasBanner = useFeatureToggle(BASKET_DELIVERY_ADDRESS_ENABLED);
  const isNew = useAppSelector(
    (state) => Boolean(selectAccountAccessToken(state)) && !selectIsShownAddressComponent(state),
  );
  return hasHint && hasBanner && isNew;
}
