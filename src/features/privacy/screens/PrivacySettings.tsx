import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { APP_ENABLE_FUNDOVA_CONSENT } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useDebounce } from '@/configuration/utilities/useDebounce';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { Header } from '@/navigation/headers/Header';
import { useAndroidBackHandler } from '@/navigation/hooks/screenHooks';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { trackPageViewEventAction } from '@/tracking/actions';
import { isPDPAFirstConsentEnabled } from '@/tracking/consent';
import { PrivacyFooter } from '../components/PrivacyFooter';
import { PrivacyList } from '../components/PrivacyList';
import { SWITCHER_DEBOUNCE_DELAY } from '../constants';
import {
  selectAllOfConsentAreAccepted,
  selectPrivacyIsNewUser,
  selectPrivacyPrivacyList,
} from '../selectors';
import { ConsentFlow, type ConsentOption } from '../types';
import { useConsentActions } from './useConsentActions';
import { useConsentVisit } from './useConsentVisit';

function introductionOf(isPayLater: boolean, isSettings: boolean) {
  if (isPayLater) return 'privacy.aboutPrivacySettingsPopupFundova';
  return isSettings ? 'privacy.aboutPrivacySettings2' : 'privacy.aboutPrivacySettingsPopup';
}

export function PrivacySettings({ navigation, route }: ScreenProps<typeof Routes.PrivacySettings>) {
  const { t } = useTranslation();
  const { flow, withTabBar, pageAnalytic } = route.params ?? {};
  const isSettings = withTabBar === true;
  const isPayLater = useFeatureToggle(APP_ENABLE_FUNDOVA_CONSENT) && flow === ConsentFlow.FUNDOVA;
  const consents = useAppSelector(selectPrivacyPrivacyList);
  const areAllGiven = useAppSelector(selectAllOfConsentAreAccepted);
  const isNewUser = useAppSelector(selectPrivacyIsNewUser);
  const { location, toggle, save, reportChange } = useConsentActions(pageAnalytic);
  const { isSaving, onDone, onPressHeaderLeft } = useConsentVisit({
    navigation,
    isSettings,
    isPayLater,
    location,
  });
  const [saveSoon] = useDebounce({ delay_ms: SWITCHER_DEBOUNCE_DELAY, fn: save });

  useAndroidBackHandler();
  useDispatchWhen(true, () =>
    trackPageViewEventAction({
      ...pageAnalytic,
      currentPage: route.name,
      currentId: pageAnalytic?.currentId || route.name,
      prevLastPage: pageAnalytic?.currentPage,
    }),
  );

  function onToggle({ id }: ConsentOption) {
    if (isSaving) return;
    toggle(id);
    if (isSettings) saveSoon();
    else reportChange();
  }

  const onReadMore = (privacy: ConsentOption) =>
    navigation.navigate(Routes.PrivacyItem, {
      privacy,
      toggleWithRequest: isSettings,
      pageAnalytic,
      withTabBar: isSettings,
    });

  return (
    <View style={sharedStyles.flex1}>
      <Header
        navigation={navigation}
        options={{ title: t(isSettings ? 'privacy.updatePrivacyPolicy' : 'privacy.privacySettings') }}
        headerRightDisabled
        headerLeftDisabled={!isSettings && !isPayLater}
        onPressHeaderLeft={onPressHeaderLeft}
      />
      <PrivacyList
        introduction={
          <Text {...accessibility('privacy_settings_title')} style={styles.introduction}>
            {t(introductionOf(isPayLater, isSettings))}
          </Text>
        }
        privacyItems={consents}
        personalDetailsText={t('privacy.personalDetailsDescription')}
        showToggleWarning={!areAllGiven}
        isNewUser={isNewUser}
        onToggle={onToggle}
        onReadMore={onReadMore}
      />
      {!isSettings && (
        <SafeAreaView edges={['bottom']} {...accessibility('privacy_settings_screen_footer')}>
          <PrivacyFooter
            disableButton={isPayLater && !isPDPAFirstConsentEnabled(consents)}
            isSaving={isSaving}
            onDone={onDone}
          />
        </SafeAreaView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  introduction: {
    ...fonts.style.tds_ui_font_medium_regular,
    lineHeight: 22,
    marginBottom: spaces.tds_global_space_16,
    color: colors.tds_global_color_black,
  },
});
