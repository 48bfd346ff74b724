import { storeFacade } from '@/core/storeFacade';
import { updateBasketV4Action } from '@/features/basket/actions';
import { readBasket } from '@/features/basket/storedBasket';
import { appliedVoucherOf } from '@/features/basket/vouchers';
import { cancelLoyaltyVoucherAction, redeemPointsAction } from '@/features/loyalty/actions';
import { BASKET_EDIT_SOURCE_EVENT } from '@/tracking/events';
import { trackVoucherApplied, trackVoucherRemoved } from './events';

export function onPressSubmitVoucher(code: string, collapse: () => void) {
  const before = readBasket().basket;
  storeFacade.dispatch(
    updateBasketV4Action({
      voucherId: code.trim().toUpperCase(),
      onApplicate() {
        collapse();
        trackVoucherApplied(BASKET_EDIT_SOURCE_EVENT.ADD_VOUCHER, before);
      },
    }),
  );
}

export function onPressSubmitPoints(points: string, collapse: () => void) {
  const before = readBasket().basket;
  storeFacade.dispatch(
    redeemPointsAction({
      points,
      onApplicate() {
        trackVoucherApplied(BASKET_EDIT_SOURCE_EVENT.APPLY_REDEEM_POINTS, before);
        collapse();
      },
    }),
  );
}

/** Takes the voucher or the points off. */
export function onRemoveVoucher() {
  const before = readBasket().basket;
  if (appliedVoucherOf(before)?.isLoyaltyVoucher) storeFacade.dispatch(cancelLoyaltyVoucherAction());
  storeFacade.dispatch(
    updateBasketV4Action({ voucherId: '', onApplicate: () => trackVoucherRemoved(before) }),
  );
}
