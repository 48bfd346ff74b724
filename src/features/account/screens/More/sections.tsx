import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import {
  COOKIES_POLICY_LINK_EN,
  COOKIES_POLICY_LINK_TH,
  PRIVACY_NOTICE_LINK_EN,
  PRIVACY_NOTICE_LINK_TH,
  SAVORO_LINK,
} from '@/configuration/configKeys';
import { WARNING_MODAL_ICON_SIZE } from '@/configuration/constants/layout';
import { type ConfigKey, currentEnvConfig } from '@/configuration/environment';
import { APP_ENABLE_SAVORO } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { Modal } from '@/design/components/Modal';
import { colors } from '@/design/tokens/colors';
import { analyticsLogAction } from '@/devtools/actions';
import { openJoinSellerLinkAction, openOsteloLinkAction } from '@/features/app/actions';
import { openURL } from '@/features/app/outsideLinks';
import { logoutAction } from '@/features/auth/actions';
import { ChangeLanguageModal } from '@/features/language/components/ChangeLanguageModal';
import { LanguageToggler } from '@/features/language/components/LanguageToggler';
import { getUserAgreementsAction, initializePrivacySDKAction } from '@/features/privacy/actions';
import { onPressCookiesSettings, onPressTermsAndConditions } from '@/features/privacy/launchers';
import { PrivacySettingsLocation } from '@/features/privacy/types';
import { StrapiCMSHandler, WebViewType } from '@/features/webView/constants';
import { getCmsContentFromStrapi } from '@/features/webView/helpers';
import {
  CookiesPolicyIcon,
  CookiesSettingsIcon,
  LanguageIcon,
  PrivacyNoticeIcon,
  QuestionCircleIcon,
  WarningIcon,
} from '@/icons';
import { isENLocaleUsing } from '@/localisation/locale';
import { translator } from '@/localisation/translator';
import { REDIRECT_SOURCE, Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SourceEvents } from '@/tracking/events';
import { CustomerSupportModal } from '../../components/CustomerSupportModal';
import { selectIsHospitalityCustomer } from '../../selectors';
import { MenuRow, MenuSection } from './Menu';

type Props = { navigation: AppNavigation };

const openInLanguage = (english: ConfigKey, thai: ConfigKey) =>
  openURL(
    currentEnvConfig[isENLocaleUsing() ? english : thai] ?? '',
    translator.t('global.message.httpLinkNotSupported'),
    true,
  );

export function SupportSection({ navigation, isSignedIn }: Props & { isSignedIn: boolean }) {
  const dispatch = useDispatch();
  const [isSupportOpen, setSupportOpen] = useState(false);
  const [isLanguageOpen, setLanguageOpen] = useState(false);
  const hasEventLog = useAppSelector((state) => state.AnalyticsLog.isInternalUser) && isSignedIn;
  // Initialises the cookie settings again, because another customer may have signed in since the app started.
  useDispatchWhen(true, initializePrivacySDKAction);

  function onPressFAQ() {
    const url = getCmsContentFromStrapi(StrapiCMSHandler.Faq);
    dispatch(
      trackSDKEventAction(AnalyticsEvents.Onboarding.FAQ_OPEN, {
        url,
        sourceEvent: SourceEvents.AccountPageMenu,
      }),
    );
    navigation.navigate(Routes.WebView, {
      type: WebViewType.directUrl,
      directUrl: url,
      headerTitle: 'more.label.FAQ',
    });
  }

  function onPressPrivacySettings() {
    dispatch(getUserAgreementsAction({}));
    navigation.navigate(Routes.PrivacySettings, {
      withTabBar: true,
      pageAnalytic: {
        currentPage: Routes.MoreList,
        currentId: Routes.MoreList,
        otherParams: { location: PrivacySettingsLocation.SETTINGS },
        businessParams: { position: 7 },
      },
    });
  }

  return (
    <MenuSection title="more.label.support" afterGap={isSignedIn}>
      <MenuRow
        icon={LanguageIcon}
        title="more.label.language"
        right={<LanguageToggler />}
        onPress={() => setLanguageOpen(true)}
      />
      <MenuRow icon={QuestionCircleIcon} title="more.label.FAQ" onPress={onPressFAQ} />
      <MenuRow icon="phoneIconWithBeep" title="more.label.service" onPress={() => setSupportOpen(true)} />
      {isSignedIn && (
        <MenuRow icon="privacyIcon" title="more.label.privacySettings" onPress={onPressPrivacySettings} />
      )}
      <MenuRow
        icon={PrivacyNoticeIcon}
        title="more.label.privacyNotice"
        onPress={() => openInLanguage(PRIVACY_NOTICE_LINK_EN, PRIVACY_NOTICE_LINK_TH)}
      />
      <MenuRow
        icon={CookiesPolicyIcon}
        title="more.label.cookiesPolicy"
        onPress={() => openInLanguage(COOKIES_POLICY_LINK_EN, COOKIES_POLICY_LINK_TH)}
      />
      <MenuRow
        icon={CookiesSettingsIcon}
        title="more.label.cookiesSettings"
        onPress={onPressCookiesSettings}
      />
      <MenuRow
        icon="terms2Icon"
        title="more.label.termsAndConditions"
        isLast={!hasEventLog}
        onPress={() => onPressTermsAndConditions(navigation)}
      />
      {hasEventLog && (
        <MenuRow
          icon="termsIcon"
          title="more.label.eventLogs"
          isLast
          onPress={() => dispatch(analyticsLogAction())}
        />
      )}
      <ChangeLanguageModal open={isLanguageOpen} onClose={() => setLanguageOpen(false)} />
      <CustomerSupportModal open={isSupportOpen} onClose={() => setSupportOpen(false)} />
    </MenuSection>
  );
}

export function OpportunitiesSection() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const hasSavoro = useFeatureToggle(APP_ENABLE_SAVORO);
  const isHospitality = useAppSelector(selectIsHospitalityCustomer);

  return (
    <MenuSection title="more.label.opportunities" afterGap>
      <MenuRow
        icon="joinTovakAsSellerIcon"
        title="more.label.joinTovakAsSeller"
        right={null}
        isLast={!isHospitality}
        onPress={() => dispatch(openJoinSellerLinkAction())}
      />
      {hasSavoro && (
        <MenuRow
          icon="savoroSquare"
          title="more.label.joinSavoroByTovak"
          right={null}
          isLast
          onPress={() =>
            openURL(currentEnvConfig[SAVORO_LINK] ?? '', t('global.message.httpLinkNotSupported'), true)
          }
        />
      )}
      {!hasSavoro && isHospitality && (
        <MenuRow
          icon="joinTovakOstelo"
          title="more.label.joinTovakOstelo"
          right={null}
          isLast
          onPress={() => dispatch(openOsteloLinkAction())}
        />
      )}
    </MenuSection>
  );
}

export function LogoutSection({ navigation }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const [isAsking, setAsking] = useState(false);

  function logOut() {
    setAsking(false);
    dispatch(logoutAction());
    navigation.navigate(Routes.Shopping, { screen: Routes.HomePage, redirectSource: REDIRECT_SOURCE.LOGOUT });
  }

  return (
    <MenuSection afterGap>
      <MenuRow
        icon="logoutIcon"
        title="more.button.logoutV2"
        right={null}
        isLast
        onPress={() => setAsking(true)}
      />
      <Modal
        visible={isAsking}
        icon={<WarningIcon color={colors.tds_global_color_black} size={WARNING_MODAL_ICON_SIZE} />}
        title={t('more.message.logoutModalTitle')}
        description={t('more.message.logoutModalDescription')}
        confirmButtonTitle={t('more.button.logout')}
        cancelButtonTitle={t('more.button.cancel')}
        onConfirm={logOut}
        onCancel={() => setAsking(false)}
      />
    </MenuSection>
  );
}
