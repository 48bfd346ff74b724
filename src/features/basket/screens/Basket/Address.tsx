import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { IS_NARROW_SCREEN } from '@/configuration/constants/layout';
import { BASKET_DELIVERY_ADDRESS_ENABLED, NEW_ADDRESS_FLOW_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { progressOf } from '@/core/standing';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { GapView } from '@/design/atoms/GapView';
import { Tooltip } from '@/design/components/Tooltip/Tooltip';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { setIsShownAddressComponent } from '@/features/account/actions';
import { DeliveryAddressBanner } from '@/features/account/addresses/components/DeliveryAddressBanner';
import {
  lacksAddresses,
  selectAccountAccessToken,
  selectAddressesLoadingState,
  selectAddressesStanding,
  selectDefaultAddress,
} from '@/features/account/selectors';
import { isPartnerOnly } from '@/features/basket/basketUtils/sections';
import type { BasketSection } from '@/features/basket/types';
import {
  selectChangingDefaultAddressAndZipCodeLoading,
  selectMultiStoreLocation,
  selectMultiStoreZipcode,
} from '@/features/location/selectors';
import { navigateToAddressList } from './addressHandlers';
import { selectIsAddressAtLocation } from './figures';

const HINT_DURATION = 3000;

const lacksFittingAddress = (state: RootState) =>
  !progressOf(selectAddressesStanding(state)).isLoading && !selectIsAddressAtLocation(state);

/**
 * Whether the customer needs an address at the delivery location before they can pay. False while the addresses are loading.
 */
export function useNeedsAddress() {
  const isLacking = useAppSelector(lacksFittingAddress);
  return useFeatureToggle(NEW_ADDRESS_FLOW_ENABLED) && isLacking;
}

/**
 * Whether to show the banner with the delivery address. If the customer can't pay because of the address, the banner is shown
 * even if its flag is off, because nothing else explains the problem.
 */
export function useHasBanner(sections: BasketSection[]) {
  const isOffered = useFeatureToggle(BASKET_DELIVERY_ADDRESS_ENABLED);
  const needsAddress = useNeedsAddress();
  return isOffered || (needsAddress && sections.length > 0 && !isPartnerOnly(sections));
}

export function DeliveryBanner() {
  return (
    <DeliveryAddressBanner
      loading={useAppSelector(
        (state) =>
          selectChangingDefaultAddressAndZipCodeLoading(state) ||
          selectAddressesLoadingState(state) ||
          (Boolean(selectAccountAccessToken(state)) && progressOf(selectAddressesStanding(state)).isLoading),
      )}
      address={useAppSelector(selectDefaultAddress)}
      currentZipCode={useAppSelector(selectMultiStoreZipcode)}
      currentLocation={useAppSelector(selectMultiStoreLocation)}
      hasFailed={useAppSelector(lacksAddresses)}
      // Also opens the address list if the addresses could not be loaded. The list loads the addresses again, and the customer
      // can add an address there.
      onPress={navigateToAddressList}
    />
  );
}

/** Dims the screen except for the delivery address. Each customer sees this hint only once. */
export function AddressHint() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  useEffect(() => {
    // The timer is not cancelled on unmount, so that the hint also ends if the customer leaves the screen.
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
