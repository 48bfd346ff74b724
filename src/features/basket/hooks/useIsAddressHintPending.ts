import {
  BASKET_ADDRESS_TOOLTIP_ENABLED,
  BASKET_DELIVERY_ADDRESS_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken, selectIsShownAddressComponent } from '@/features/account/selectors';

/** Whether to show the hint for new customers, which dims the basket and highlights the delivery address. */
export function useIsAddressHintPending() {
  const hasHint = useFeatureToggle(BASKET_ADDRESS_TOOLTIP_ENABLED);
  const hasBanner = useFeatureToggle(BASKET_DELIVERY_ADDRESS_ENABLED);
  const isNew = useAppSelector(
    (state) => Boolean(selectAccountAccessToken(state)) && !selectIsShownAddressComponent(state),
  );
  return hasHint && hasBanner && isNew;
}
