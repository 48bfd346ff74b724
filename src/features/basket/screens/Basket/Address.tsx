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

/** Whether the payment waits for an address at the delivery location. Until the addresses are known, nothing says so. */
export function useNeedsAddress() {
  const isLacking = useAppSelector(lacksFittingAddress);
  return useFeatureToggle(NEW_ADDRESS_FLOW_ENABLED) && isLacking;
}

/** Without its flag the banner still comes to whom the address keeps from paying: nothing else would say why. */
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
      // The list reads them anew, and one can be added there all the same.
      onPress={navigateToAddressList}
    />
  );
}

/** Dims the screen but for the address, once in a customer's life. */
export function AddressHint() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  useEffect(() => {
    // The timer also ends the hint of a customer who has left by then.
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
