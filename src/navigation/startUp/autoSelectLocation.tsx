import { StyleSheet, View } from 'react-native';
import { ENABLE_LOCATION_AUTO_SELECTION } from '@/configuration/flags/flagKeys';
import { getFeatureToggle, getFirebaseRemoteConfigValue } from '@/configuration/flags/getFeatureToggle';
import { resultOf } from '@/core/outcomes';
import { storeFacade } from '@/core/storeFacade';
import { Text } from '@/design/atoms/Text';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { onPressLoginV2 } from '@/features/account/launchers';
import {
  getStoreCodesAction,
  setAreaSearchZipcodeListAction,
  setForceZipCodeAction,
  setIsLocationAutoSelectedAction,
  setZipCodeModalVisibleAction,
} from '@/features/location/actions';
import { findLocationByStoreAreasAndZipCodeAndSubdistrict } from '@/features/location/areas';
import type { StoreCodesResult } from '@/features/location/types';
import { ToastInfoIcon } from '@/icons/table/status';
import { translator } from '@/localisation/translator';
import { keyValue } from '@/platform/keyValue';
import { deviceLocale } from '@/platform/locale';
import { trackError } from '@/tracking/trackError';
import { navigate } from '../navigationRef';

const DEFAULT_AREA = { zipCode: 10240, subdistrict: 'Khlong Chan' };
const INVITATION_TIME = 5000;

function needsLocation() {
  const { zipCode, location } = storeFacade.getState()?.multiStore ?? {};
  // If the flags are unknown or could not be loaded, the feature is on, because a visitor needs a location.
  const isOn =
    getFirebaseRemoteConfigValue(ENABLE_LOCATION_AUTO_SELECTION) === undefined ||
    getFeatureToggle(ENABLE_LOCATION_AUTO_SELECTION);
  return isOn && !zipCode && !location;
}

function inviteToLogIn() {
  showFlashMessage({
    type: 'info',
    icon: 'info',
    position: 'bottom',
    duration: INVITATION_TIME,
    message: translator.t('locationAutoSelection.label.login'),
    style: [sharedStyles.flashMessage, styles.toast],
    titleStyle: styles.link,
    renderFlashMessageIcon: () => (
      <View style={styles.reason}>
        <ToastInfoIcon />
        <Text style={styles.reasonText}>
          {translator.t('locationAutoSelection.message.loginToSeeAccuratePrice')}
        </Text>
      </View>
    ),
    onPress: () => onPressLoginV2({ navigate }),
  });
}

/**
 * Selects a default delivery location for a visitor who has opened a link, so that the linked page can be shown. Never throws.
 */
export async function autoSelectLocation() {
  if (!needsLocation()) return;
  try {
    // Stores the device's language, so that the language prompt does not appear on top of the linked page.
    const [language = ''] = deviceLocale.preferredLocales()[0]?.split(/[-_]/) ?? [];
    await keyValue.setItem('deviceLanguage', language);

    const { appSdkClient } = await import('@/clients/library/appSdkClient');
    const areasList = await appSdkClient.shop.stores.searchStoreByZipcodeRestApi(DEFAULT_AREA.zipCode);
    // The visitor may have chosen a location in the meantime.
    if (!areasList || storeFacade.getState()?.multiStore.zipCode) return;
    storeFacade.dispatch(setAreaSearchZipcodeListAction(areasList));
    const location = findLocationByStoreAreasAndZipCodeAndSubdistrict({ ...DEFAULT_AREA, areasList });
    if (!location) return;
    const { subdistrict } = location;
    const stores = await resultOf<StoreCodesResult>(
      getStoreCodesAction({ zipcode: DEFAULT_AREA.zipCode, subdistrict, location, hideSuccessMessage: true }),
    );
    if (!stores?.storeCode) return;
    storeFacade.dispatch(setZipCodeModalVisibleAction(false));
    storeFacade.dispatch(setIsLocationAutoSelectedAction(true));
    storeFacade.dispatch(setForceZipCodeAction(false));
    inviteToLogIn();
  } catch (failure) {
    trackError(failure);
  }
}

const styles = StyleSheet.create({
  toast: {
    top: 0,
    marginBottom: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_light_blue,
  },
  reason: { flex: 3, flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_12 },
  reasonText: { ...fonts.style.tds_ui_font_footnote_semi, flex: 1 },
  link: {
    ...fonts.style.tds_ui_font_footnote_semi,
    color: colors.tds_global_color_blue_30,
    textAlign: 'right',
    textDecorationLine: 'underline',
  },
});
