import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { WARNING_MODAL_ICON_SIZE } from '@/configuration/constants/layout';
import { Modal, type ModalProps } from '@/design/components/Modal';
import { spaces } from '@/design/tokens/spaces';
import { WarningIcon } from '@/icons/table/status';
import { setShowModalMultiStore } from '../actions';
import { MultiStoreShowModalType } from '../types';

/** A popup that appears after a change of the delivery location. Both buttons also close the popup. */
export function LocationPopup({ onCancel, onConfirm, ...modal }: ModalProps) {
  const dispatch = useDispatch();
  const closingAfter = (answer?: () => void) => () => {
    answer?.();
    dispatch(setShowModalMultiStore(MultiStoreShowModalType.default));
  };

  return (
    <Modal
      column
      icon={<WarningIcon size={WARNING_MODAL_ICON_SIZE} />}
      titleStyle={styles.title}
      onCancel={closingAfter(onCancel)}
      onConfirm={closingAfter(onConfirm)}
      {...modal}
    />
  );
}

const styles = StyleSheet.create({
  title: { marginTop: spaces.tds_global_space_16, marginBottom: spaces.tds_global_space_8 },
});
