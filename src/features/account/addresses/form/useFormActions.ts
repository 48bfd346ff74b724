import { useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { BC_ENABLE_MAP_ENHANCEMENT } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { useFormStatus } from '@/design/form/useAppForm';
import { setChangingDefaultAddressAndZipCodeLoading } from '@/features/location/actions';
import { goBack, navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import * as actions from '../../actions';
import { selectAddressById } from '../../selectors';
import { getUpdatedAddressFormForUserService } from '../formValues';
import { asPosition } from '../map/geocoding';
import { useOnceWhen } from '../useOnceWhen';
import type { AddressFormProps, Generation } from './types';
import type { AddressFormState } from './useAddressForm';

export function useFormActions(form: AddressFormState, props: AddressFormProps, generation: Generation) {
  const dispatch = useDispatch();
  const { isTouched } = useFormStatus(form.control);
  const { values, stored } = form;
  const [province, district, subdistrict] = [
    form.areas.province.chosen,
    form.areas.district.chosen,
    form.areas.subdistrict.chosen,
  ];
  const hasPin = !!asPosition(values.user_latitude, values.user_longitude);
  const leave = props.onCancelForm ?? goBack;

  function openFullMap() {
    if (!district || !subdistrict || !values.address) {
      showText('danger', 'address.message.selectPinError');
      return values.address ? undefined : form.setFocus('address');
    }
    navigate(Routes.MapFullView, {
      values,
      initialDistrictId: district.id,
      initialSubDistrictId: subdistrict.id,
      initialZipCode: values.postalCode,
      addressModified:
        subdistrict.id !== stored?.subDistrict?.id ||
        values.postalCode !== stored.zip ||
        values.address !== stored.address1,
      setAllCoords(user_latitude, user_longitude, latitude, longitude) {
        form.change({ user_latitude, user_longitude, latitude, longitude });
        goBack();
      },
    });
  }

  /** The form stays until the service has answered, so that a failed save loses nothing. */
  function onSubmit(zipCode: number, id: string) {
    const isDefault = values.useAsDefaultAddress;
    props.onStart?.();
    if (!props.hideHeaderButton) navigate(Routes.AddressList);
    if (isDefault || !generation.confirmsOnlyDefault)
      props.onConfirm?.(zipCode, id, subdistrict?.nameTh ?? '');
    if (!isDefault) dispatch(setChangingDefaultAddressAndZipCodeLoading(false));
  }

  function send() {
    Keyboard.dismiss();
    if (!province || !district || !subdistrict) return;
    if (getFeatureToggle(BC_ENABLE_MAP_ENHANCEMENT) && !hasPin) return openFullMap();
    const address = getUpdatedAddressFormForUserService(values, province.id, district.id, subdistrict.id);
    dispatch(actions.submitUserServiceAddressAction({ id: props.addressId, address, onSubmit }));
  }

  function save() {
    if (!form.isLoading) form.handleSubmit(send)();
  }

  function cancel() {
    Keyboard.dismiss();
    if (isTouched) dispatch(actions.showAddressFormDiscardModalAction(true));
    else leave();
  }

  function discard() {
    dispatch(actions.showAddressFormDiscardModalAction(false));
    dispatch(actions.setCurrentProvinceAndDistrictAction(null));
    leave();
  }

  useImperativeHandle(props.formRef, () => (isCancel) => (isCancel ? cancel() : save()));
  const lacksStoredPin = !!stored && !asPosition(stored.user_latitude, stored.user_longitude);
  useOnceWhen(!!props.openMap && lacksStoredPin && !!subdistrict, openFullMap);
  useLeavingOnceDeleted(props.addressId, leave);

  const tellValidity = useEffectEvent((isValid: boolean) => props.onChangeValidForm?.(isValid));
  useEffect(() => tellValidity(form.isValid), [form.isValid]);

  return { save, cancel, discard, openFullMap };
}

/** `addressSaved` may be left over from a deletion in the list, so the address must be gone too. */
function useLeavingOnceDeleted(addressId: string | undefined, leave: () => void) {
  const dispatch = useDispatch();
  const isSaved = useAppSelector((state) => state.account.address.addressSaved);
  const isGone = useAppSelector((state) => !!addressId && !selectAddressById(state, addressId));
  const onSaved = useEffectEvent(() => {
    dispatch(actions.resetSaveAddressAction(false));
    if (isGone) leave();
  });
  useEffect(() => {
    if (isSaved) onSaved();
  }, [isSaved]);
}
