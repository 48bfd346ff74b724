import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { setZipCodeModalVisibleAction } from '../actions';
import { selectZipCodeModalVisible } from '../selectors';

/**
 * Returns whether the sheet to choose a delivery location is requested, and a function that requests the sheet.
 * `LocationSelector` decides when the sheet opens.
 */
export function useZipCodeModalVisible() {
  const dispatch = useDispatch();
  const isZipCodeModalVisible = useAppSelector(selectZipCodeModalVisible);
  const setIsZipCodeModalVisible = (visible: boolean) => void dispatch(setZipCodeModalVisibleAction(visible));
  return { isZipCodeModalVisible, setIsZipCodeModalVisible };
}
