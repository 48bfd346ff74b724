import { appSdkClient } from '@/clients/library/appSdkClient';
import { NEW_ADDRESS_FLOW_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { updateBasketStoreCodeAction } from '@/features/basket/actions';
import { getStoreCodesAction, setChangingDefaultAddressAndZipCodeLoading } from '@/features/location/actions';
import {
  findLocationByStoreAreasAndZipCodeAndSubdistrict,
  getMultiStoreLocationByZipCodeAndSubdistrictAndAreasList,
} from '@/features/location/areas';
import { getAddressesAction } from '../actions';
import type { AddressChoice } from '../types';

/** The list of all areas is loaded only by some screens. */
async function findLocation(zipCode: number, subdistrict: string) {
  const areasList = storeFacade.getState()?.multiStore.areasList ?? [];
  const known = getMultiStoreLocationByZipCodeAndSubdistrictAndAreasList({ zipCode, subdistrict, areasList });
  if (known) return known;
  const found = await appSdkClient.shop.stores.searchStoreByZipcodeRestApi(String(zipCode)).catch(() => []);
  return findLocationByStoreAreasAndZipCodeAndSubdistrict({ zipCode, subdistrict, areasList: found ?? [] });
}

/** Makes the confirmed address the chosen one, and moves the delivery location and the basket to its area. */
export async function deliverToAddress(
  { newZipCode, subdistrict, addressId }: AddressChoice,
  onMoved?: () => void,
) {
  const { dispatch } = storeFacade;
  const held = storeFacade.getState()?.multiStore;
  const finish = () => dispatch(setChangingDefaultAddressAndZipCodeLoading(false));
  const choose = (onCallback: () => void) =>
    dispatch(getAddressesAction({ refresh: true, selectAddressId: addressId, onCallback }));

  const isSameSubdistrict =
    subdistrict === held?.location?.subdistrict || !getFeatureToggle(NEW_ADDRESS_FLOW_ENABLED);
  if (newZipCode === Number(held?.zipCode) && isSameSubdistrict) return void choose(finish);

  const location = await findLocation(newZipCode, subdistrict);
  if (!location) {
    finish();
    return showText('warning', 'global.message.somethingWentWrong');
  }
  dispatch(
    getStoreCodesAction({
      zipcode: newZipCode,
      subdistrict: location.subdistrict,
      location,
      onFailure: finish,
      callback: () =>
        choose(() => {
          dispatch(updateBasketStoreCodeAction());
          finish();
          onMoved?.();
        }),
    }),
  );
}
