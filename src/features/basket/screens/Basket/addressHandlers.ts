import { BC_ENABLE_MAP_ENHANCEMENT } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { deliverToAddressAction } from '@/features/account/actions';
import type { AddressChoice } from '@/features/account/types';
import { goBack, navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { BASKET_EDIT_SOURCE_EVENT } from '@/tracking/events';
import { trackAddressChange } from './events';

function onStart() {
  if (!getFeatureToggle(BC_ENABLE_MAP_ENHANCEMENT)) goBack();
}

function onConfirm(choice: AddressChoice) {
  const { addressId, isSwitching, isCreatingNew } = choice;
  const { SWITCH_ADDRESS, ADD_ADDRESS, EDIT_ADDRESS } = BASKET_EDIT_SOURCE_EVENT;
  storeFacade.dispatch(deliverToAddressAction(choice));
  trackAddressChange(isSwitching ? SWITCH_ADDRESS : isCreatingNew ? ADD_ADDRESS : EDIT_ADDRESS, addressId);
}

export const navigateToAddressList = (editAddress = false) =>
  navigate(Routes.AddressList, { withCheckbox: true, editAddress, onStart, onConfirm, onGoBack: goBack });
