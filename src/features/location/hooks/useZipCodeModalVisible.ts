import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { setZipCodeModalVisibleAction } from '../actions';
import { selectZipCodeModalVisible } from '../selectors';

/** Requests the sheet to choose a delivery location. `LocationSelector` decides when the sheet opens. */
export function useZipCodeModalVisible() {
  const dispatch = useDispatch();
  const isZipCodeModalVisible = useAppSelector(selectZipCodeModalVisible);
  const setIsZipCodeModalVisible = (visible: boolean) => void dispatch(setZipCodeModalVisibleAction(visible));
  return { isZipCodeModalVisible, setIsZipCodeModalVisible };
}
