import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { setZipCodeModalVisibleAction } from '../actions';
import { selectZipCodeModalVisible } from '../selectors';

/** Only asks for the modal: `LocationSelector` decides when it opens. */
export function useZipCodeModalVisible() {
  const dispatch = useDispatch();
  const isZipCodeModalVisible = useAppSelector(selectZipCodeModalVisible);
  const setIsZipCodeModalVisible = (visible: boolean) => void dispatch(setZipCodeModalVisibleAction(visible));
  return { isZipCodeModalVisible, setIsZipCodeModalVisible };
}
