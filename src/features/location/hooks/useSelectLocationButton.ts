import { useAppSelector } from '@/core/storeHooks';
import { selectMultiStoreError, selectMultiStoreZipcode } from '../selectors';
import { ZipcodeError } from '../types';
import { useZipCodeModalVisible } from './useZipCodeModalVisible';

export function useSelectLocationButton() {
  const { setIsZipCodeModalVisible } = useZipCodeModalVisible();
  const activeZipcode = useAppSelector(selectMultiStoreZipcode);
  const isOutsideZone = useAppSelector(selectMultiStoreError) === ZipcodeError.OUT_OFF_AREA_ERROR;
  return { onPress: () => setIsZipCodeModalVisible(true), activeZipcode, isOutsideZone };
}
