/*
 * Opens the address list from the basket and handles the choice made there. The list receives
 * `onStart` and `onConfirm` as route params; they run outside React, hence the store facade and
 * the plain flag getter instead of hooks.
 */
import { ADDRESS_LIST_V2_ENABLED, BC_ENABLE_MAP_ENHANCEMENT } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { deliverToAddress } from '@/features/account/addresses/deliverToAddress';
import type { AddressChoice } from '@/features/account/types';
import { setChangingDefaultAddressAndZipCodeLoading } from '@/features/location/actions';
import { goBack, navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { BASKET_EDIT_SOURCE_EVENT } from '@/tracking/events';
import { refreshBasket } from '../../refreshBasket';
import { trackAddressChange } from './events';

/**
 * Only switches the loading state on; nothing in these handlers switches it off.
 */
function onStart() {
  storeFacade.dispatch(setChangingDefaultAddressAndZipCodeLoading(true));
  if (!getFeatureToggle(BC_ENABLE_MAP_ENHANCEMENT)) goBack();
}

/**
 * The refresh is passed as a callback, while the tracking event is sent without waiting for it.
 * `isSwitching` takes precedence over `isCreatingNew`, and with neither set the change counts as
 * an edit.
 */
function onConfirm(choice: AddressChoice) {
  const { addressId, isSwitching, isCreatingNew } = choice;
  const { SWITCH_ADDRESS, ADD_ADDRESS, EDIT_ADDRESS } = BASKET_EDIT_SOURCE_EVENT;
  deliverToAddress(choice, () => refreshBasket());
  trackAddressChange(isSwitching ? SWITCH_ADDRESS : isCreatingNew ? ADD_ADDRESS : EDIT_ADDRESS, addressId);
}

export function navigateToAddressList(editAddress = false) {
  if (getFeatureToggle(ADDRESS_LIST_V2_ENABLED))
    navigate(Routes.AddressList, { withCheckbox: true, editAddress, onStart, onConfirm, onGoBack: goBack });
}
