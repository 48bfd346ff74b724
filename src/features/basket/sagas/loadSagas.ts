import { call, delay, put, select } from 'typed-redux-saga';
import { PREVENT_GET_BASKET_WITHOUT_LOGIN } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { setBasketLoadingAction } from '@/features/app/actions';
import { selectMultiStoreLocation, selectMultiStoreStores } from '@/features/location/selectors';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import {
  type calculateBasketAction,
  type getBasketV5Action,
  setBasketFreshAction,
  updateBasketStoreInfoAction,
  writeBasketAction,
  writeBasketPreviewAction,
} from '../actions';
import { calculateBasket, fetchBasket, fetchPreview, updateBasketStoreCode, updateStoreInfo } from '../api';
import { mapBasketData } from '../mapping';
import { selectStoredBasket } from '../selectors';
import { type Shopper, shopperOf } from '../shopper';
import type { BasketRead, ServiceBasket } from '../types';
import { basketReader, isLightBasket } from './steps';
import { betweenTurns, inTurn } from './turns';

function* mayLoad() {
  return (
    !getFeatureToggle(PREVENT_GET_BASKET_WITHOUT_LOGIN) || Boolean(yield* select(selectAccountAccessToken))
  );
}

export const load = <Reply>(ask: (shopper: Shopper) => Promise<Reply>) =>
  betweenTurns(function* () {
    const shopper = yield* select(shopperOf);
    return (yield* call(() => ask(shopper))) as Reply;
  });

let loadsOpen = 0;

/** The basket counts as loading until the last of overlapping runs has ended. */
export function* whileLoading(work: () => Generator) {
  loadsOpen += 1;
  try {
    yield* put(setBasketLoadingAction(true));
    yield* call(work);
  } finally {
    loadsOpen -= 1;
    if (loadsOpen === 0) yield* put(setBasketLoadingAction(false));
  }
}

export function* getBasketPreviewSaga() {
  if (yield* mayLoad()) yield* put(writeBasketPreviewAction({ data: yield* load(fetchPreview) }));
}

function* loadBasket(
  ask: (shopper: Shopper) => Promise<ServiceBasket>,
  onCallback: BasketRead['onCallback'],
) {
  let isFresh = false;
  try {
    if (!(yield* mayLoad())) return;
    yield* whileLoading(function* () {
      yield* put(writeBasketAction({ data: mapBasketData(yield* load(ask)) }));
      yield* put(setBasketFreshAction(true));
      isFresh = true;
    });
  } finally {
    onCallback?.((yield* select(selectStoredBasket)).basket, isFresh);
  }
}

export function* getBasketV5Saga({ payload }: ReturnType<typeof getBasketV5Action>) {
  yield* loadBasket((shopper) => fetchBasket(shopper, payload?.isPreCheckoutCall), payload?.onCallback);
}

export function* calculateBasketSaga({ payload }: ReturnType<typeof calculateBasketAction>) {
  const card = yield* select(selectDefaultTovakMemberCard);
  yield* loadBasket((shopper) => calculateBasket(shopper, card), payload?.onCallback);
}

/** Before each try: the service may stay out of reach for a while. */
const REREAD_PAUSES_MS = [0, 1000, 5000, 15_000, 45_000];

function* reread() {
  yield* getBasketPreviewSaga();
  const basket = yield* betweenTurns(function* () {
    return yield* call(yield* basketReader(yield* select(shopperOf)));
  });
  yield* put(writeBasketAction({ data: mapBasketData(basket) }));
  yield* put(setBasketFreshAction(true));
}

/** Reads the basket without a sign of loading, until the service answers. */
export function* rereadBasketSaga() {
  if (!(yield* select(selectAccountAccessToken))) return;
  for (const pause of REREAD_PAUSES_MS) {
    yield* delay(pause);
    try {
      return yield* reread();
    } catch {
      // The customer knows of the change that failed.
    }
  }
}

export function* updateBasketStoreCodeSaga() {
  if (isLightBasket()) return yield* put(updateBasketStoreInfoAction());
  yield* inTurn(function* () {
    const location = yield* select(selectMultiStoreLocation);
    yield* call(updateBasketStoreCode, {
      zipCode: String(location?.zipcode ?? ''),
      subDistrict: location?.subdistrict ?? '',
    });
  });
}

function* sendStoreInfo() {
  yield* call(updateStoreInfo, yield* select(shopperOf), yield* select(selectMultiStoreStores));
}

export function* updateBasketStoreInfoSaga({ payload }: ReturnType<typeof updateBasketStoreInfoAction>) {
  try {
    if (yield* select(selectAccountAccessToken)) yield* inTurn(() => whileLoading(sendStoreInfo));
  } finally {
    payload?.onCallback?.();
  }
}
