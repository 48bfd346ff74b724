import { useAppSelector } from '@/core/storeHooks';
import { selectMultiStoreSubdistrict } from '../selectors';
import { useSelectLocationButton } from './useSelectLocationButton';

export function useChangeLocationEntryPointData() {
  const { activeZipcode, onPress } = useSelectLocationButton();
  const subdistrict = useAppSelector(selectMultiStoreSubdistrict);
  return { zipcode: activeZipcode, subdistrict, onPressButton: onPress };
}
