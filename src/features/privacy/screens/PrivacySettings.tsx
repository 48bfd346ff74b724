/*
 * Lists the consents with their switches and serves two purposes. With a tab bar it is a settings
 * page, where a switch is saved after a short delay. Without one it asks for the consents, and the
 * customer confirms them with the footer button. `useConsents` supplies the list,
 * `useConsentActions` changes and saves it, and `useConsentVisit` handles the button and the way
 * back. Visitors get the account screen instead of a list.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { useDebounce } from '@/core/useDebounce';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { ScreenState } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { NoAccount } from '@/features/account/screens/NoAccount';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { Header } from '@/navigation/headers/Header';
import { useAndroidBackHandler } from '@/navigation/hooks/screenHooks';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { trackPageViewEventAction } from '@/tracking/actions';
import { getConsentBoolValue, isPDPAFirstConsentEnabled } from '@/tracking/consent';
import { getUserAgreementsAction } from '../actions';
import { PrivacyFooter } from '../components/PrivacyFooter';
import { PrivacyList } from '../components/PrivacyList';
import { SWITCHER_DEBOUNCE_DELAY } from '../constants';
import { useConsents } from '../hooks/useConsents';
import { selectPrivacyIsNewUser } from '../selectors';
import type { ConsentOption } from '../types';
import { useConsentActions } from './useConsentActions';
import { useConsentVisit } from './useConsentVisit';

/**
 * The pay-later text takes precedence over the other two, even on the settings page.
 */
function introductionOf(isPayLater: boolean, isSettings: boolean) {
  if (isPayLater) return 'privacy.aboutPrivacySettingsPopupFundova';
  return isSettings ? 'privacy.aboutPrivacySettings2' : 'privacy.aboutPrivacySettingsPopup';
}

export function PrivacySettings({ navigation, route }: ScreenProps<typeof Routes.PrivacySettings>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { withTabBar, pageAnalytic } = route.params ?? {};
  // A missing parameter counts as false, so the screen then asks for confirmation through the
  // footer.
  const isSettings = withTabBar === true;
  const { flow, consents, standing } = useConsents(route.params?.flow);
  // Based on the flow after the feature flag. A route that names the pay-later flow while the flag
  // is off therefore gets the texts and rules of the shop's consents.
  const isPayLater = flow !== undefined;
  const hasConsents = consents.length > 0;
  const isSignedIn = useAppSelector((state) => Boolean(selectAccountAccessToken(state)));
  const isNewUser = useAppSelector(selectPrivacyIsNewUser);
  const { location, toggle, save, reportChange } = useConsentActions(flow, pageAnalytic);
  const { isSaving, onDone, onPressHeaderLeft } = useConsentVisit({
    navigation,
    isSettings,
    flow,
    location,
    hasConsents,
  });
  // Several quick switches lead to one save. The saga reads the answers when that save starts, so
  // it contains all of them.
  const [saveSoon] = useDebounce({ delay_ms: SWITCHER_DEBOUNCE_DELAY, fn: save });

  useAndroidBackHandler();
  // `pageAnalytic` describes the page the customer came from, so its `currentPage` becomes
  // `prevLastPage`. The spread stands first so that the fields below replace the old values.
  useDispatchWhen(true, () =>
    trackPageViewEventAction({
      ...pageAnalytic,
      currentPage: route.name,
      currentId: pageAnalytic?.currentId || route.name,
      prevLastPage: pageAnalytic?.currentPage,
    }),
  );

  function onToggle({ id }: ConsentOption) {
    // Ignores switches during a save, so the display keeps matching the answers being sent.
    if (isSaving) return;
    toggle(id);
    // Outside the settings, the change is only reported here and waits for the footer button.
    if (isSettings) saveSoon();
    else reportChange();
  }

  // Hands the saving rule on: the detail screen sends changes itself only when opened from the
  // settings. Otherwise its change is a tick in the store, which this list displays as well.
  const onReadMore = (privacy: ConsentOption) =>
    navigation.navigate(Routes.PrivacyItem, {
      privacy,
      toggleWithRequest: isSettings,
      pageAnalytic,
      withTabBar: isSettings,
      flow,
    });

  // A repeated load of the pay-later consents ticks them all again. For the shop's consents both
  // values are false, and none is ticked.
  const reload = () =>
    dispatch(getUserAgreementsAction({ fundovaFlow: isPayLater, defaultConsentStatus: isPayLater }));

  // Built once for both results below. The way back is disabled for a signed-in customer who is
  // asked for the shop's consents, but not in the settings, for the pay-later consents or for a
  // visitor.
  const header = (
    <Header
      navigation={navigation}
      options={{ title: t(isSettings ? 'privacy.updatePrivacyPolicy' : 'privacy.privacySettings') }}
      headerRightDisabled
      headerLeftDisabled={isSignedIn && !isSettings && !isPayLater}
      onPressHeaderLeft={onPressHeaderLeft}
    />
  );
  // Offers a login to visitors, because a link may open this screen although they have no consents.
  if (!isSignedIn)
    return (
      <View style={sharedStyles.flex1}>
        {header}
        <NoAccount navigation={navigation} route={route} />
      </View>
    );
  // The content counts as empty only if there are no consents and the load has not ended as
  // `loaded`. The list warns as soon as one consent is not given. The footer is missing in the
  // settings, where switches save themselves, and its button stays disabled for the pay-later
  // consents until `isPDPAFirstConsentEnabled` accepts the answers.
  return (
    <View style={sharedStyles.flex1}>
      {header}
      <ScreenState {...progressOf(standing)} isEmpty={!hasConsents && standing !== 'loaded'} onRetry={reload}>
        <PrivacyList
          introduction={
            <Text {...accessibility('privacy_settings_title')} style={styles.introduction}>
              {t(introductionOf(isPayLater, isSettings))}
            </Text>
          }
          privacyItems={consents}
          personalDetailsText={t('privacy.personalDetailsDescription')}
          showToggleWarning={!consents.every(getConsentBoolValue)}
          isNewUser={isNewUser}
          onToggle={onToggle}
          onReadMore={onReadMore}
        />
      </ScreenState>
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
