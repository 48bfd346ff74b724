import { useDispatch } from 'react-redux';
import { useFlags } from '@/configuration/flags/FlagsProvider';
import { ADDRESS_EDIT_CREATE_FEATURE_FLAG } from '@/configuration/flags/flagKeys';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { useLoadWhen } from '@/core/useLoadWhen';
import { isENLocaleUsing } from '@/localisation/locale';
import { usePreventingScreenshots } from '@/navigation/hooks/screenHooks';
import type { AppNavigation } from '@/navigation/types';
import { getAddressesAction, setSelectedAddressesAction } from '../../actions';
import {
  selectAccountAccessToken,
  selectAddresses,
  selectAddressesLoadingState,
  selectAddressesStanding,
  selectDefaultAddress,
} from '../../selectors';
import type { FullMailingAddress, SavedAddressForm } from '../../types';
import { areaName } from '../areas';
import { sortAddressForDefaultFirst } from '../records';

const prefillOf = (address?: FullMailingAddress): SavedAddressForm => ({
  isValid: !!(address?.address1 && address.zip && address.province && address.city),
  values: {
    businessName: address?.company,
    contactFirstName: address?.firstName,
    contactLastName: address?.lastName,
    contactNumber: address?.phone,
    email: address?.email,
    address: address?.address1,
    apartmentNumber: address?.address2,
    postalCode: address?.zip,
    province: address?.province,
    district: address?.city,
    subdistrict: areaName(address?.subDistrict, isENLocaleUsing()),
    taxId: address?.taxId,
    deliveryInstructions: address?.deliveryInstructions,
    latitude: address?.latitude,
    longitude: address?.longitude,
    user_latitude: address?.user_latitude,
    user_longitude: address?.user_longitude,
  },
});

/** Whether an address is complete enough for the list. Customers could not recognise or use an incomplete one. */
const isListed = ({ zip, province, city }: FullMailingAddress) => !!(zip && province && city);

/** Loads the addresses on each visit, for both versions of the list. The chosen address comes first. */
export function useAddressBook(navigation: AppNavigation) {
  const dispatch = useDispatch();
  const token = useAppSelector(selectAccountAccessToken);
  const held = useAppSelector(selectAddresses);
  const chosen = useAppSelector(selectDefaultAddress);
  const isFetching = useAppSelector(selectAddressesLoadingState);
  const standing = useAppSelector(selectAddressesStanding);
  const load = () => getAddressesAction({ refresh: true });
  const isEditable = !!useFlags()[ADDRESS_EDIT_CREATE_FEATURE_FLAG];
  usePreventingScreenshots(dispatch, navigation);
  useLoadWhen(token, load);

  return {
    addresses: sortAddressForDefaultFirst(held.filter(isListed), chosen),
    chosen,
    isEditable,
    ...progressOf(standing),
    /** Whether the list is loaded. Before that, an empty list does not mean that there are no addresses. */
    isKnown: standing === 'loaded',
    isFetching,
    reload: () => dispatch(load()),
    /** Sets the initial values of the address form. Call it before the form opens. */
    prefill: (address?: FullMailingAddress) =>
      dispatch(setSelectedAddressesAction({ addressForm: prefillOf(address) })),
  };
}
