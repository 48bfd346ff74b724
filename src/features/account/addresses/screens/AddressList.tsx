import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { Loader } from '@/design/components/Loader';
import type { SwipeHandle } from '@/design/components/Swipe';
import { Rows } from '@/design/lists/Rows';
import { ScreenState } from '@/design/molecules/ScreenState';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { PlusIcon } from '@/icons';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { deleteAddressAction, updateDefaultAddressAction } from '../../actions';
import { selectProvinceDistrictList } from '../../selectors';
import type { FullMailingAddress } from '../../types';
import { getProvinceAndDistrictDetails } from '../areas';
import { AccountInfoField } from '../components/AccountInfoField';
import { AddressListItem } from '../components/AddressListItem';
import { DeleteAddressModal } from '../components/parts';
import { useAddressBook } from './useAddressBook';

/** The first version of the address list. Customers can manage their addresses here, but not choose one for a delivery. */
export function AddressList({ navigation }: ScreenProps<typeof Routes.AddressList>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isEnglish = useLanguage() === LOCALE.EN;
  const areas = useAppSelector(selectProvinceDistrictList);
  const isBusy = useAppSelector((state) => state.app.loading);
  const { addresses, chosen, isEditable, isLoading, hasFailed, reload, prefill } = useAddressBook(navigation);
  const rows = useRef(new Map<string, SwipeHandle | null>());
  const [doomed, setDoomed] = useState<{ id: string; addressIndex: number }>();

  function openForm(address?: FullMailingAddress, addressIndex?: number) {
    prefill(address);
    navigation.navigate(Routes.AddressDetails, { addressId: address?.id, addressIndex });
  }

  function closeOthers(opened: string) {
    for (const [id, row] of rows.current) if (id !== opened) row?.close();
  }

  function translated(address: FullMailingAddress) {
    const { province, district } = getProvinceAndDistrictDetails(areas, address.zip, address.city, isEnglish);
    // Keeps the stored names if the district is not found. If several provinces share a postal code, only the first province is
    // searched.
    return province && district ? { ...address, province, city: district } : address;
  }

  function remove() {
    if (doomed) dispatch(deleteAddressAction(doomed));
    setDoomed(undefined);
  }

  return (
    <View style={styles.screen}>
      <Text role="heading" style={styles.title}>
        {t('address.title.overviewTitle')}
      </Text>
      {isEditable && (
        <AccountInfoField
          withoutSeparator
          testID="address_add"
          title={t('address.button.addNewAddress')}
          icon={<PlusIcon size={16} />}
          onPress={() => openForm()}
        />
      )}
      <ScreenState
        isEmpty={addresses.length === 0}
        isLoading={isLoading}
        hasFailed={hasFailed}
        onRetry={reload}
      >
        <ScrollView bounces={false}>
          <Rows of={addresses} keyOf={(address) => address.id}>
            {(address, index) => (
              <AddressListItem
                address={translated(address)}
                index={index}
                editAddressEnabledFlag={isEditable}
                isDefaultAddress={address.decodedAddressId === chosen?.decodedAddressId}
                onPress={openForm}
                onDeletePress={(id, addressIndex) => setDoomed({ id, addressIndex })}
                onChangeDefaulAddressPress={(id) => dispatch(updateDefaultAddressAction({ id }))}
                onOpenSwipeAction={closeOthers}
                onChangeRef={(handle, id) => void rows.current.set(id, handle)}
              />
            )}
          </Rows>
        </ScrollView>
        {isBusy && <Loader />}
      </ScreenState>
      <DeleteAddressModal visible={!!doomed} onConfirm={remove} onCancel={() => setDoomed(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.tds_global_color_white },
  title: { ...fonts.style.tds_ui_font_heading_h2_semi, margin: spaces.tds_global_space_16 },
});
