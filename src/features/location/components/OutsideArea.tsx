import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectAppIsSplashedClosed } from '@/features/app/selectors';
import { applyFilterActionV2 } from '@/features/search/actions';
import { getFiltersSelector } from '@/features/search/selectors';
import { setForceZipCodeAction } from '../actions';
import { selectMultiStoreError, selectMultiStoreShowModal, selectMultiStoreStores } from '../selectors';
import { MultiStoreShowModalType } from '../types';
import { LocationPopup } from './LocationPopup';

/**
 * Tells the customer that no store delivers to the chosen area. Also applies the search filters again after a change of stores.
 */
export function OutsideArea() {
  const { t } = useTranslation();
  const { dispatch, getState } = useStore<RootState>();
  // The home page and all content pages that are open on top of the home page render this component, but only the visible page
  // shows the popup.
  const isFocused = useIsFocused();
  const stores = useAppSelector(selectMultiStoreStores);
  const isDue = useAppSelector(
    (state) =>
      selectMultiStoreShowModal(state) === MultiStoreShowModalType.OOD &&
      Boolean(selectMultiStoreError(state)) &&
      selectAppIsSplashedClosed(state),
  );

  // Applies the search filters again when the stores change. Reads the filters from the Redux store at that moment, because a
  // link may have changed the filters since the last render.
  useDispatchWhen(true, () => applyFilterActionV2(getFiltersSelector(getState())), [stores]);

  return (
    <LocationPopup
      visible={isDue && isFocused}
      title={t('multistore.outsideAreaModal.title')}
      description={t('multistore.outsideAreaModal.description')}
      cancelButtonTitle={t('multistore.outsideAreaModal.continueBtn')}
      confirmButtonTitle={t('multistore.outsideAreaModal.updateBtn')}
      onConfirm={() => dispatch(setForceZipCodeAction(true))}
    />
  );
}
