import { ServerError, ServerParseError } from '@apollo/client';
import { all, call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { isUnanswered } from '@/clients/graphql/networkError';
import { appSdkClient } from '@/clients/library/appSdkClient';
import { isRefusal, readInTime } from '@/clients/lostReply';
import { CHECKOUT_STANDALONE_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { BC_ENABLE_PRICEZA_CLICK_ID, BC_ENABLE_STANDALONE_CHECKOUT } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import type { RootState } from '@/core/storeHooks';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { getAddressesAction } from '@/features/account/actions';
import { getAddressInputFromUserAddress } from '@/features/account/addresses/records';
import { fetchAddresses, getAddressesSaga } from '@/features/account/addresses/sagas/listSagas';
import { selectDefaultAddress } from '@/features/account/selectors';
import type { FullMailingAddress } from '@/features/account/types';
import { basketMayHaveChangedAction } from '@/features/basket/actions';
import { selectClickId, selectStoredBasket } from '@/features/basket/selectors';
import { selectStoreAreas } from '@/features/location/selectors';
import type { StoreArea } from '@/features/location/types';
import { localizeCheckoutServiceUrl, localizeCheckoutUrl } from '@/localisation/locale';
import { setCheckoutAction, startCheckoutProcessAction } from './actions';
import { getCheckoutCustomAttributes } from './customAttributes';
import type { CheckoutStart, CreatedCheckout } from './types';

/**
 * Whether the GraphQL client has already shown an error message. The client shows a message if a mutation got no reply or an
 * invalid reply.
 */
const isToldByClient = (failure: unknown) =>
  isUnanswered(failure) || ServerError.is(failure) || ServerParseError.is(failure);

/** Shows an error message, unless the GraphQL client has already shown one. Returns the error, for the caller to throw. */
export function checkoutFailure(cause: unknown) {
  if (!isToldByClient(cause)) showText('warning', 'checkout.message.checkoutFailed');
  return cause;
}

/** Loads the basket and the addresses again if the service refused the checkout. They may have changed on another device. */
export function* readAfter(failure: unknown) {
  if (!isRefusal(failure)) return;
  yield* put(basketMayHaveChangedAction());
  yield* put(getAddressesAction({ refresh: true }));
}

/**
 * Returns the default address. Loads the addresses first if needed: they are not stored on the device, and a checkout can begin
 * before any screen has loaded them.
 */
export function* chosenAddress() {
  if (!(yield* select(selectDefaultAddress)))
    yield* call(getAddressesSaga, getAddressesAction({ refresh: true }));
  return yield* select(selectDefaultAddress);
}

type Address = FullMailingAddress | null | undefined;

/**
 * Loads the address again, because a colleague of the customer may have corrected it, for example the street. If the address
 * has moved to another area, returns `address` unchanged, because the basket belongs to the stores of the earlier area.
 */
function* asCorrected(address: Address): SagaGenerator<Address> {
  if (!address) return address;
  const now = yield* readInTime(async () =>
    (await fetchAddresses(true)).find(
      ({ id, zip, subDistrict }) =>
        id === address.id && zip === address.zip && subDistrict?.id === address.subDistrict?.id,
    ),
  );
  return now ?? address;
}

/**
 * Returns a list of areas that contains the address. The loaded lists can be empty, after a restart or with some flags off. In
 * that case, requests the areas of the postal code.
 */
function* areasAround(address: Address, found: StoreArea[]): SagaGenerator<StoreArea[]> {
  if (!address) return found;
  for (const held of [found, yield* select(selectStoreAreas)])
    if (held.some(({ z }) => z === address.zip)) return held;
  return (
    (yield* call(() => appSdkClient.shop.stores.searchStoreByZipcodeRestApi(address.zip).catch(() => []))) ??
    []
  );
}

function* customAttributesFor(zip: string) {
  const { basket } = yield* select(selectStoredBasket);
  const card = yield* select((state: RootState) => state.points.data.memberCardForCheckout);
  return getCheckoutCustomAttributes({
    zip,
    tovakMemberIdCardId: card?.id,
    isStandAloneCheckoutEnabled: getFeatureToggle(BC_ENABLE_STANDALONE_CHECKOUT),
    basketSize: basket.items?.length,
    totalFinalPriceToPay: basket.prices?.totalFinalPriceToPay,
  });
}

function* affiliateClick() {
  const { clickId, clickIdSource } = yield* select(selectClickId);
  return clickIdSource && getFeatureToggle(BC_ENABLE_PRICEZA_CLICK_ID) ? { clickId, clickIdSource } : {};
}

type Delivery = {
  address: Address;
  /** The areas that the app has already loaded. */
  areas: StoreArea[];
  isEnglish: boolean;
  withLocales?: boolean;
};

/** The input that all checkouts send to the service. */
export function* commonInput(
  { address, areas, isEnglish, withLocales }: Delivery,
  hasCustomAttributes = true,
) {
  const { around, corrected } = yield* all({
    around: call(areasAround, address, areas),
    corrected: call(asCorrected, address),
  });
  const shippingAddress = getAddressInputFromUserAddress(corrected, around, isEnglish, withLocales);
  if (!shippingAddress) throw checkoutFailure(new Error('customer address issue'));
  return {
    shippingAddress,
    ...(hasCustomAttributes && { customAttributes: yield* customAttributesFor(shippingAddress.zip) }),
    ...(yield* affiliateClick()),
  };
}

/** Stores the new checkout and opens its page. If the customer has already left the screen, does nothing and returns false. */
export function* openCheckout(
  { id, checkoutURL }: CreatedCheckout,
  isDirectCheckout: boolean,
  start: CheckoutStart,
  isAwaited: () => boolean,
) {
  if (!isAwaited()) return false;
  const webUrl = getFeatureToggle(BC_ENABLE_STANDALONE_CHECKOUT)
    ? localizeCheckoutUrl(`${currentEnvConfig[CHECKOUT_STANDALONE_URL]}?checkoutId=${encodeURIComponent(id)}`)
    : localizeCheckoutServiceUrl(checkoutURL);
  yield* put(setCheckoutAction({ webUrl, isDirectCheckout, id }));
  yield* put(startCheckoutProcessAction(start));
  return true;
}
