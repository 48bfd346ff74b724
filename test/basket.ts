import { products } from '@backend/data/catalogue/products';
import type { Product } from '@backend/data/catalogue/types';
import { fillBasket } from '@backend/services/basket/baskets';
import { presentProduct } from '@backend/services/products/present';
import { waitFor } from '@testing-library/react-native';
import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import { storeFacade } from '@/core/storeFacade';
import type { Watcher } from '@/core/watchers';
import {
  getBasketV5PreviewAction,
  writeBasketAction,
  writeBasketPreviewAction,
} from '@/features/basket/actions';
import type { StoredBasket } from '@/features/basket/types';
import { setLocationAction, setStoreCodesAction, setZipCodeAction } from '@/features/location/actions';
import type { ProductContract } from '@/features/product/types';
import { navigationRef } from '@/navigation/navigationRef';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import type { RemoteValues } from '@/platform/remoteConfig/types';
import { flashMessages } from './flashMessages';
import { signIn } from './session';
import { startStore } from './store';

/** Sample products that match `fits`, in the form that product cards use. `bareId` is their id in the back end. */
export const sampleProducts = (
  fits: (product: Product) => boolean = ({ traits, seller }) => traits.size === 0 && !seller,
) =>
  products.filter(fits).map((product) => ({
    ...(presentProduct(product, {}, 'http://localhost') as unknown as ProductContract),
    id: PRODUCT_ID_PREFIX + product.id,
    bareId: product.id,
  }));

export const soon = (check: () => unknown) => waitFor(check, { interval: 5 });

/**
 * Starts the Redux store with Khlong Chan as the delivery area. If `signedIn` is true, the basket's preview is loaded too.
 * `basket` maps product ids of the back end to quantities.
 */
export async function startShopping({
  remote = {} as RemoteValues,
  basket = {} as Record<string, number>,
  signedIn = true,
  sagas = [] as Watcher[],
} = {}) {
  setRemoteValues(remote);
  fillBasket(basket);
  const app = await startStore(sagas);
  app.dispatch(setZipCodeAction(10240));
  app.dispatch(
    setLocationAction({
      zipcode: 10240,
      subdistrict: 'คลองจั่น',
      subdistrictEn: 'Khlong Chan',
      status: 'DELIVERABLE',
    }),
  );
  app.dispatch(setStoreCodesAction([{ storeCode: '01', name: 'Lat Phrao' }]));
  if (signedIn) {
    await signIn(app);
    app.dispatch(getBasketV5PreviewAction());
    await soon(() => expect(app.seen(writeBasketPreviewAction)).toHaveLength(1));
  }
  const shown = flashMessages();
  return {
    ...app,
    shown,
    texts: () => shown.map(({ message }) => message),
    quantities: () => app.getState().basket.localBasket.fastPreviewBasketData,
  };
}

/** Mocks the navigation, and returns the mock of `navigate`. The mocks are removed when Jest restores all mocks. */
export function catchNavigation() {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(undefined);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(undefined as never);
  jest.spyOn(navigationRef, 'goBack').mockImplementation(() => {});
  return jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {});
}

export const writeBasket = (data: StoredBasket) => storeFacade.dispatch(writeBasketAction({ data }));
