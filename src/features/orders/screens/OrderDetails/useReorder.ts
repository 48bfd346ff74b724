import type { Store } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { appSdkClient } from '@/clients/library/appSdkClient';
import { outcomeOf, succeeds } from '@/core/outcomes';
import { ownValue } from '@/core/ownValue';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { deliverToAddressAction } from '@/features/account/actions';
import { selectAccountAccessToken, selectAddresses } from '@/features/account/selectors';
import { roundOffDecimalQuantity } from '@/features/basket/basketUtils/conversions';
import { getStoreCodesAction, setAreaSearchZipcodeListAction } from '@/features/location/actions';
import { findLocationByStoreAreasAndZipCodeAndSubdistrict } from '@/features/location/areas';
import { selectMultiStoreLocation } from '@/features/location/selectors';
import { setBasketItemQueryAction } from '@/features/search/actions';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { SOURCE_EVENTS } from '@/tracking/events';
import { addOrderItemsToBasketAction } from '../../actions';
import type { ReorderActions } from '../../components/details/footerParts';
import { findReorderable, toOrderLines } from '../../orderUtils/sections';
import type { MailingAddress, OrderDetailsRecord, OrderLine } from '../../types';

type AppStore = Store<RootState>;

/** Makes an area, by its name or id, the delivery location. One that is not known changes nothing. */
async function moveTo(store: AppStore, zipCode?: string, subdistrict?: string) {
  if (!zipCode || !subdistrict) return;
  const areasList = await appSdkClient.shop.stores.searchStoreByZipcodeRestApi(zipCode);
  const location =
    areasList && findLocationByStoreAreasAndZipCodeAndSubdistrict({ zipCode, subdistrict, areasList });
  const current = selectMultiStoreLocation(store.getState());
  if (
    !location ||
    (location.subdistrict === current?.subdistrict && location.zipcode === Number(current.zipcode))
  )
    return;

  store.dispatch(setAreaSearchZipcodeListAction(areasList));
  const { zipcode, subdistrict: name } = location;
  const outcome = await outcomeOf(getStoreCodesAction({ zipcode, subdistrict: name, location }));
  if (outcome.is === 'failed') throw outcome.failure;
}

/** Gives nothing when the customer has no address there. */
function deliverToSavedAddress(store: AppStore, delivery: MailingAddress) {
  const inZip = selectAddresses(store.getState()).filter(({ zip }) => zip === delivery.zip);
  const address = inZip.find(({ subDistrict }) => subDistrict?.id === delivery.subDistrictId) ?? inZip[0];
  return (
    address &&
    outcomeOf(
      deliverToAddressAction({
        addressId: address.id,
        newZipCode: Number(address.zip),
        subdistrict: address.subDistrict?.nameTh ?? '',
        isSwitching: true,
        isCreatingNew: false,
      }),
    )
  );
}

function noteSource(store: AppStore, lines: readonly OrderLine[]) {
  const known = store.getState().search.basketItemQueries.basketItemQuery;
  for (const line of lines) {
    const id = getProductIdWithoutPrefix(line.productDetails.id);
    if (!ownValue(known, id))
      store.dispatch(
        setBasketItemQueryAction({
          id,
          query: '',
          sourceEvent: SOURCE_EVENTS.PAST_ORDERS,
          pagename: Routes.ShipmentDetails,
        }),
      );
  }
}

/** Puts the order's lines into the basket, goes to the order's address and opens the basket. */
export function useReorder(
  order: OrderDetailsRecord,
  navigation: AppNavigation,
  routeName: string,
): ReorderActions {
  const store = useStore<RootState>();
  const [isBusy, setBusy] = useState(false);
  const items = toOrderLines(order.lineItemsV2).map((line) => ({
    ...line,
    quantity: roundOffDecimalQuantity(line.quantity),
  }));
  // The filter reads the location from the store.
  const available = useAppSelector(() => findReorderable(items).length);

  async function onAddToBasketPress() {
    if (!available || !selectAccountAccessToken(store.getState())) return;

    setBusy(true);
    const delivery = order.deliveryAddress ?? {};
    const moved = deliverToSavedAddress(store, delivery);
    const isAdded = await succeeds(addOrderItemsToBasketAction({ items }));
    if (isAdded) {
      noteSource(store, items);
      const tellFailure = () => showText('danger', 'multistore.message.areaNotChanged');
      await (moved ?? moveTo(store, delivery.zip, delivery.subDistrictId).catch(tellFailure));
    }
    setBusy(false);
    if (!isAdded || !navigation.isFocused()) return;
    navigate(Routes.BasketMain, {
      isUnavailableProductsAdded: available < items.length,
      isAllAddedProductsUnavailable: false,
      pageAnalytic: { currentId: routeName, currentPage: routeName, prevLastPage: routeName },
    });
  }

  return { onAddToBasketPress, isAddToBasketDisabled: !available, isAddToBasketButtonLoading: isBusy };
}
