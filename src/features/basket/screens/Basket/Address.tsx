import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { IS_NARROW_SCREEN } from '@/configuration/constants/layout';
import { ADDRESS_LIST_V2_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { GapView } from '@/design/atoms/GapView';
import { Tooltip } from '@/design/components/Tooltip/Tooltip';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { getAddressesAction, setIsShownAddressComponent } from '@/features/account/actions';
import { DeliveryAddressBanner } from '@/features/account/addresses/components/DeliveryAddressBanner';
import {
  lacksAddresses,
  selectAddressesLoadingState,
  selectDefaultAddress,
} from '@/features/account/selectors';
import {
  selectChangingDefaultAddressAndZipCodeLoading,
  selectMultiStoreLocation,
  selectMultiStoreZipcode,
} from '@/features/location/selectors';
import { navigateToAddressList } from './addressHandlers';

const HINT_DURATION = 3000;

export function DeliveryBanner() {
  const dispatch = useDispatch();
  const hasList = useFeatureToggle(ADDRESS_LIST_V2_ENABLED);
  return (
    <DeliveryAddressBanner
      loading={useAppSelector(
        (state) => selectChangingDefaultAddressAndZipCodeLoading(state) || selectAddressesLoadingState(state),
      )}
      address={useAppSelector(selectDefaultAddress)}
      currentZipCode={useAppSelector(selectMultiStoreZipcode)}
      currentLocation={useAppSelector(selectMultiStoreLocation)}
      hasFailed={useAppSelector(lacksAddresses)}
      // The list reads them anew, and one can be added there all the same.
      onPress={() => (hasList ? navigateToAddressList() : dispatch(getAddressesAction({ refresh: true })))}
    />
  );
}

/** Dims the screen but for the address, once in a customer's life. */
export function AddressHint() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  useEffect(() => {
    // It also ends the hint of a customer who has left by then.
    setTimeout(() => dispatch(setIsShownAddressComponent(true)), HINT_DURATION);
  }, [dispatch]);

  return (
    <View style={[StyleSheet.absoluteFill, styles.veil]}>
      <Tooltip
        isVisible
        disabledAutoClose
        closeOnContentInteraction={false}
        modalComponent={GapView}
        text={t('basket.label.selectYourShippingAddress').replace('\n', IS_NARROW_SCREEN ? ' ' : '\n')}
        closeIconAccessibilityId="close_btn_select_address_popup"
        tooltipStyle={styles.tooltip}
        onClose={() => dispatch(setIsShownAddressComponent(true))}
      >
        <DeliveryBanner />
      </Tooltip>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: colors.tds_global_color_black_50 },
  tooltip: { marginHorizontal: spaces.tds_global_space_16 },
});
