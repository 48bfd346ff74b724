import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/storeHooks';
import { BottomSheet } from '@/design/components/BottomSheet';
import { spaces } from '@/design/tokens/spaces';
import { selectAddressesLoadingState } from '../../selectors';
import type { FullMailingAddress } from '../../types';
import { CurrentAddressForm } from '../form';
import type { AddressFormProps, FormCommand } from '../form/types';
import { FooterButton } from './parts';

type Props = Pick<AddressFormProps, 'addressIndex' | 'initialZipCode' | 'onConfirm'> & {
  isVisible: boolean;
  address?: FullMailingAddress;
  onClose: () => void;
  onStart: () => void;
};

export function EditAddressFormModal({ isVisible, address, onClose, onStart, ...form }: Props) {
  const { t } = useTranslation();
  const command = useRef<FormCommand>(null);
  const [isValid, setIsValid] = useState(false);
  const isLoading = useAppSelector(selectAddressesLoadingState);
  const height = useWindowDimensions().height - useSafeAreaInsets().top;

  return (
    <BottomSheet
      visible={isVisible}
      onDismiss={onClose}
      dragFromTopOnly
      showCloseIcon
      // On iOS, the form makes room for the keyboard itself. If the sheet did so too, its button would cover the focused field.
      keyboardAvoidingViewEnabled={Platform.OS !== 'ios'}
      containerStyle={{ height, maxHeight: height }}
      contentStyle={styles.content}
    >
      <CurrentAddressForm
        {...form}
        addressId={address?.id}
        hideHeaderButton
        formRef={command}
        onChangeValidForm={setIsValid}
        onCancelForm={onClose}
        onStart={() => {
          onClose();
          onStart();
        }}
      />
      <FooterButton
        inSheet
        testId="address_save"
        title={t('global.save')}
        disabled={!isValid}
        loader={isLoading}
        onPress={() => command.current?.(false)}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingTop: spaces.tds_global_space_40, paddingHorizontal: 0, paddingBottom: 0 },
});
