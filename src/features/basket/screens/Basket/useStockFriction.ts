import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { REMOVE_BASKET_OOS_FRICTION } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { clearVoucherAction, updateBasketItemsAction } from '@/features/basket/actions';
import { stockOf } from '@/features/basket/basketUtils/conversions';
import { showBasketMessage } from '@/features/basket/messages';
import {
  getReservationDetailedStates,
  outOfStockProductsLengthVar,
} from '@/features/basket/reservations/stock';
import { selectStockReservation } from '@/features/basket/selectors';
import type { Basket, QuantityAdjustment } from '@/features/basket/types';
import { appliedVoucherOf } from '@/features/basket/vouchers';
import { cancelLoyaltyVoucherAction } from '@/features/loyalty/actions';
import { translator } from '@/localisation/translator';
import type { AppNavigation } from '@/navigation/types';
import { startBackgroundTimer } from '@/platform/backgroundTimer';

const RESERVATION_WARNING_DELAY = 300;

/** Of several things that happen at once, the message tells the customer's loss: what the app takes off itself is quiet. */
function announceUpdate(basket: Basket) {
  const voucher = getFeatureToggle(REMOVE_BASKET_OOS_FRICTION) ? appliedVoucherOf(basket) : undefined;
  const removal = voucher?.isLoyaltyVoucher ? 'pointsRemoved' : 'voucherRemoved';
  showBasketMessage('info', translator.t(`basket.message.${voucher ? removal : 'basketNeedUpdate'}`));
  return voucher;
}

/** The adjustments that the customer has not changed since, each with its line as it is priced now. */
const stillInForce = (adjusted: readonly QuantityAdjustment[], { items }: Basket) =>
  adjusted.flatMap((entry) => {
    const lineItem = items.find(({ variantId }) => variantId === entry.lineItem.variantId);
    const holds = lineItem?.quantity === entry.newQuantity && stockOf(lineItem.productDetails) > 0;
    return holds ? [{ ...entry, lineItem }] : [];
  });

/** What the screen does by itself about lines that sold out or ran short. It acts only on a current record. */
export function useStockFriction(basket: Basket, isRead: boolean, navigation: AppNavigation) {
  const dispatch = useDispatch();
  // The express shop has less: what the customer filled in for the regular one stays, until they pay here.
  const isCurrent = !useAppSelector(selectIsExpressMode) && isRead;
  const [quantityAdjustedItems, setAdjusted] = useState<QuantityAdjustment[]>([]);
  // The checkout press and both watchers may meet the same record.
  const handled = useRef<{ announced?: Basket; cut?: Basket }>({});

  function announceOnce(record: Basket) {
    if (handled.current.announced === record) return undefined;
    handled.current.announced = record;
    return announceUpdate(record);
  }

  function reduceExcessQuantities(record: Basket) {
    if (handled.current.cut === record) return;
    handled.current.cut = record;
    if (announceOnce(record)?.isLoyaltyVoucher) dispatch(cancelLoyaltyVoucherAction());
    const cuts = (record.neededReduceQuantityItems ?? []).map((lineItem) => ({
      lineItem,
      oldQuantity: lineItem.quantity,
      newQuantity: stockOf(lineItem.productDetails),
    }));
    const isCut = ({ lineItem }: QuantityAdjustment) =>
      cuts.some((cut) => cut.lineItem.productId === lineItem.productId);
    setAdjusted((earlier) => [...earlier.filter((entry) => !isCut(entry)), ...cuts]);
    dispatch(
      updateBasketItemsAction({
        basketItemInput: cuts.map(({ lineItem, newQuantity }) => ({
          productId: lineItem.productId,
          quantity: newQuantity,
        })),
        isCut: true,
        removeVoucherAndPoints: getFeatureToggle(REMOVE_BASKET_OOS_FRICTION),
      }),
    );
  }

  function cleanUpAdjustedQuantityItems(record: Basket) {
    setAdjusted((adjusted) => stillInForce(adjusted, record));
    return stillInForce(quantityAdjustedItems, record);
  }

  const unavailableCount = basket.mappedUnavailableItems?.length ?? 0;
  const excessCount = basket.neededReduceQuantityItems?.length ?? 0;
  const lineCount = basket.items.length;
  const onUnavailable = useEffectEvent(() => {
    const voucher = announceOnce(basket);
    if (voucher?.isLoyaltyVoucher) dispatch(cancelLoyaltyVoucherAction());
    // The cut of a short line takes it off too, and a basket without lines loses it below.
    if (voucher && excessCount === 0 && lineCount > 0) dispatch(clearVoucherAction());
  });
  useEffect(() => {
    if (!isCurrent) return;
    if (unavailableCount > 0 && outOfStockProductsLengthVar() === 0) onUnavailable();
    outOfStockProductsLengthVar(unavailableCount);
  }, [isCurrent, unavailableCount]);

  // By the counts: the answer to a cut keeps the list of excess lines.
  const onExcess = useEffectEvent(() => reduceExcessQuantities(basket));
  useEffect(() => {
    if (isCurrent && excessCount > 0 && lineCount > 0) onExcess();
  }, [isCurrent, excessCount, lineCount]);

  const hasIdleVoucher = isCurrent && lineCount === 0 && Boolean(appliedVoucherOf(basket));
  useEffect(() => {
    if (hasIdleVoucher) dispatch(clearVoucherAction());
  }, [dispatch, hasIdleVoucher]);

  useEffect(
    () => navigation.addListener('blur', () => setAdjusted((held) => (held.length > 0 ? [] : held))),
    [navigation],
  );
  useReservationWarning();

  return { quantityAdjustedItems, reduceExcessQuantities, cleanUpAdjustedQuantityItems };
}

export type StockFriction = ReturnType<typeof useStockFriction>;

function useReservationWarning() {
  const stock = useAppSelector(selectStockReservation);
  useEffect(() => {
    if (!getReservationDetailedStates(stock).isNoEnoughProducts) return;
    startBackgroundTimer(
      () => showBasketMessage('warning', translator.t('stock.message.defaultCheckoutError')),
      RESERVATION_WARNING_DELAY,
    );
  }, [stock]);
}
