import { storeFacade } from '@/core/storeFacade';
import { cancelLoyaltyVoucherAction, redeemPointsAction } from '@/features/loyalty/actions';
import { BASKET_EDIT_SOURCE_EVENT } from '@/tracking/events';
import { updateBasketV4Action } from '../../actions';
import { mapBasketItemsToInput } from '../../basketUtils/conversions';
import { afterGoodRead } from '../../refreshBasket';
import type { Basket } from '../../types';
import { appliedVoucherOf } from '../../vouchers';
import { trackVoucherApplied, trackVoucherRemoved } from './events';

export const onPressSubmitVoucher = (code: string, collapse: () => void) =>
  afterGoodRead((basket) =>
    storeFacade.dispatch(
      updateBasketV4Action({
        basketItemInput: mapBasketItemsToInput(basket.items),
        voucherId: code.toUpperCase(),
        onApplicate() {
          collapse();
          trackVoucherApplied(BASKET_EDIT_SOURCE_EVENT.ADD_VOUCHER, basket);
        },
      }),
    ),
  );

export const onPressSubmitPoints = (points: string, collapse: () => void) =>
  afterGoodRead((basket) =>
    storeFacade.dispatch(
      redeemPointsAction({
        points,
        onApplicate() {
          trackVoucherApplied(BASKET_EDIT_SOURCE_EVENT.APPLY_REDEEM_POINTS, basket);
          collapse();
        },
      }),
    ),
  );

/** Takes the voucher or the points off a basket that was just read. */
export function removeVoucherFrom(basket: Basket) {
  if (appliedVoucherOf(basket)?.isLoyaltyVoucher) storeFacade.dispatch(cancelLoyaltyVoucherAction());
  storeFacade.dispatch(
    updateBasketV4Action({
      basketItemInput: mapBasketItemsToInput(basket.items),
      voucherId: '',
      onApplicate: () => trackVoucherRemoved(basket),
    }),
  );
}

export const onRemoveVoucher = () => afterGoodRead(removeVoucherFrom);
