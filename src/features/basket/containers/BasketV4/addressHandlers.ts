import { ADDRESS_LIST_V2_ENABLED, BC_ENABLE_MAP_ENHANCEMENT, NEW_ADDRESS_FLOW_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { getAddressesAction } from '@/features/account/actions';
import type { AddressChoice } from '@/features/account/types';
import { getStoreCodesAction, setChangingDefaultAddressAndZipCodeLoading } from '@/features/location/actions';
import { getMultiStoreLocationByZipCodeAndSubdistrictAndAreasList } from '@/features/location/areas';
import { goBack, navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { BASKET_EDIT_SOURCE_EVENT } from '@/tracking/events';
import { updateBasketStoreCodeAction } from '../../actions';
import { refreshBasket } from '../../refreshBasket';
import { trackAddressChange } from './events';

const endChange = () => storeFacade.dispatch(setChangingDefaultAddressAndZipCodeLoading(false));

function onStart() {
  storeFacade.dispatch(setChangingDefaultAddressAndZipCodeLoading(true));
  if (!getFeatureToggle(BC_ENABLE_MAP_ENHANCEMENT)) goBack();
}

/** A failed read of the addresses ends the change by itself. */
const chooseAddress = (selectAddressId: string, onCallback: () => void) =>
  storeFacade.dispatch(getAddressesAction({ refresh: true, selectAddressId, onCallback }));

function moveTo({ newZipCode: zipCode, subdistrict, addressId }: AddressChoice) {
  const areasList = storeFacade.getState()?.multiStore.areasList ?? [];
  const location = getMultiStoreLocationByZipCodeAndSubdistrictAndAreasList({ zipCode, subdistrict, areasList });
  const callback = () =>
    chooseAddress(addressId, () => {
      storeFacade.dispatch(updateBasketStoreCodeAction());
      endChange();
      refreshBasket();
    });
  storeFacade.dispatch(
    getStoreCodesAction({ zipcode: zipCode, subdistrict: location?.subdistrict ?? '', location, callback, onFailure: endChange }),
  );
}

function onConfirm(choice: AddressChoice) {
  const { newZipCode, subdistrict, addressId, isSwitching, isCreatingNew } = choice;
  const { zipCode, location } = storeFacade.getState()?.multiStore ?? {};
  const isSameArea = subdistrict === location?.subdistrict || !getFeatureToggle(NEW_ADDRESS_FLOW_ENABLED);
  if (Number(zipCode) === newZipCode && isSameArea) chooseAddress(addressId, endChange);
  else moveTo(choice);

  const { SWITCH_ADDRESS, ADD_ADDRESS, EDIT_ADDRESS } = BASKET_EDIT_SOURCE_EVENT;
  trackAddressChange(isSwitching ? SWITCH_ADDRESS : isCreatingNew ? ADD_ADDRESS : EDIT_ADDRESS, addressId);
}

export function navigateToAddressList(editAddress = false) {
  if (getFeatureToggle(ADDRESS_LIST_V2_ENABLED))
    navigate(Routes.AddressList, { withCheckbox: true, editAddress, onStart, onConfirm, onGoBack: goBack });
}
