import { useDispatch } from 'react-redux';
import { LOCATION_REQUEST_MAX_AGE, LOCATION_REQUEST_TIMEOUT } from '@/configuration/constants/timing';
import { succeeds } from '@/core/outcomes';
import { ownValue } from '@/core/ownValue';
import { deliverToAddressAction } from '@/features/account/actions';
import { setSlotReservationAction } from '@/features/basket/actions';
import { clearStoreCodesAction } from '@/features/location/actions';
import { Routes } from '@/navigation/routes';
import { geolocation } from '@/platform/geolocation';
import { linking } from '@/platform/linking';
import { beganAtRetailer } from '../../addresses';
import {
  RequestPermissionResult,
  SHOPIFY_MESSAGE_TYPE,
  ShopifyTransactionStatus,
  WEBVIEW_MESSAGE_TYPE as TYPE,
} from '../../constants';
import { checkLocationPermission, requestLocationPermission } from '../../helpers';
import { useIsTrusted } from '../../hooks/useIsTrusted';
import { type MessageRules, type PageMessage, postMessageToWebView, textOf } from '../../messages';
import type { ChainProps, CompletionStatus } from './types';
import { useBankSteps } from './useBankSteps';

/**
 * The payment statuses that mean that the order is placed. With any other status, the page stays open and shows what went
 * wrong.
 */
const OUTCOMES: Record<string, CompletionStatus> = {
  [ShopifyTransactionStatus.pending]: 'pending',
  [ShopifyTransactionStatus.success]: 'completed',
  [ShopifyTransactionStatus.completed]: 'completed',
};

/** Handles the messages of a checkout page about the order, its delivery slot and the delivery address. */
export function useCheckoutRules({
  params,
  leave,
  webViewRef,
  onMove,
  onRequestLocation,
  onCheckoutOrderId,
  proceedCheckoutComplete,
  checkoutId,
}: ChainProps): MessageRules {
  const dispatch = useDispatch();
  const from = useIsTrusted();
  const { onNothingSent } = useBankSteps(checkoutId);
  const mayKnowPosition = (sender: string) => beganAtRetailer(params.directUrl) && from(sender);

  function awaitPayment({ data }: PageMessage) {
    if (!textOf(data.orderId)) return;
    webViewRef.current?.showLoading();
    onCheckoutOrderId(textOf(data.orderId));
  }

  function finishOrder({ data }: PageMessage) {
    onCheckoutOrderId(textOf(data.orderId));
    const outcome = ownValue(OUTCOMES, textOf(data.transactionStatus));
    if (outcome) return proceedCheckoutComplete(outcome);
    webViewRef.current?.hideLoading();
    onNothingSent();
  }

  /**
   * Changes the delivery area after the customer has chosen an address in another area on the page. If that fails, the page
   * stays open.
   */
  async function changeLocation({ data }: PageMessage) {
    const choice = {
      addressId: textOf(data.id),
      newZipCode: Number(textOf(data.zipCode)),
      subdistrict: textOf(data.subdistrict),
    };
    webViewRef.current?.showLoading();
    if (await succeeds(deliverToAddressAction({ ...choice, isSwitching: true, isCreatingNew: false })))
      onMove();
    else webViewRef.current?.hideLoading();
  }

  function holdSlot({ data }: PageMessage) {
    const id = textOf(data.slotReservationId);
    if (id) dispatch(setSlotReservationAction({ id }));
  }

  async function sendPosition() {
    const permission = await requestLocationPermission();
    onRequestLocation(permission);
    if (permission !== RequestPermissionResult.granted) return;
    const found = await geolocation.currentPosition({
      timeout: LOCATION_REQUEST_TIMEOUT,
      maximumAge: LOCATION_REQUEST_MAX_AGE,
    });
    if (!found) return;
    const position = { lat: found.latitude, lng: found.longitude };
    postMessageToWebView(webViewRef, {
      type: SHOPIFY_MESSAGE_TYPE.requestCurrentPosition,
      data: { position },
    });
  }

  function chooseZipCode() {
    leave({ name: Routes.Shopping });
    dispatch(clearStoreCodesAction());
  }

  return {
    [TYPE.customerOrder]: { from, act: awaitPayment },
    [TYPE.transactionStatus]: { from, act: finishOrder },
    [TYPE.reservationSlot]: { from, act: holdSlot },
    [TYPE.requestCurrentPosition]: { from: mayKnowPosition, act: sendPosition },
    [TYPE.checkLocationPermission]: { from, act: () => checkLocationPermission().then(onRequestLocation) },
    [TYPE.goToSettings]: { from, act: () => linking.openSettings() },
    [TYPE.changeZipCode]: { from, act: chooseZipCode },
    [TYPE.changeZipCodeAndSubdistrict]: { from, act: changeLocation },
  };
}
