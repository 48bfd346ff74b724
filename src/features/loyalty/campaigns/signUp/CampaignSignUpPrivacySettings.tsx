import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { succeeds } from '@/core/outcomes';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { useIsMounted } from '@/core/useIsMounted';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { InputCheckbox } from '@/design/components/InputCheckbox';
import { ScreenState } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { setPopupAndScreenOrderAction } from '@/features/app/actions';
import { PopupOrScreen } from '@/features/app/types';
import {
  getUserAgreementsAction,
  setConsentUpdatedAlertAction,
  setUserAgreementsAction,
  togglePrivacyAction,
  trackConsentUpdateEventAction,
} from '@/features/privacy/actions';
import { PrivacyFooter } from '@/features/privacy/components/PrivacyFooter';
import { PrivacyList } from '@/features/privacy/components/PrivacyList';
import { useConsents } from '@/features/privacy/hooks/useConsents';
import { selectPrivacyIsNewUser } from '@/features/privacy/selectors';
import { type ConsentOption, PrivacySettingsLocation } from '@/features/privacy/types';
import { StrapiCMSHandler, WebViewType } from '@/features/webView/constants';
import { getCmsContentFromStrapi } from '@/features/webView/helpers';
import { ChevronRightIcon } from '@/icons';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { getConsentBoolValue } from '@/tracking/consent';
import { CampaignRules } from '../components/CampaignRules';
import type { SignUpInfo } from '../signUpDetails';

const PINNED_HEADINGS = [0, 2, 4];

type Props = {
  signUpInfo: SignUpInfo;
  confirmButtonTitle: string;
  /**
   * Whether the terms are accepted. The parent component stores this value, because this step is unmounted while the customer
   * reads a policy.
   */
  isAccepted: boolean;
  onAccept: (isAccepted: boolean) => void;
  onConfirm: () => void;
};

function useConsentSave(onSaved: () => void) {
  const dispatch = useDispatch();
  const isMounted = useIsMounted();
  const [isSaving, setSaving] = useState(false);

  async function save() {
    setSaving(true);
    dispatch(setPopupAndScreenOrderAction(PopupOrScreen.NONE));
    const isSaved = await succeeds(setUserAgreementsAction({ location: PrivacySettingsLocation.SETTINGS }));
    if (!isMounted()) return;
    if (!isSaved) return setSaving(false);
    dispatch(setConsentUpdatedAlertAction(true));
    onSaved();
  }

  return { isSaving, save };
}

export function CampaignSignUpPrivacySettings({
  signUpInfo,
  confirmButtonTitle,
  isAccepted,
  onAccept,
  onConfirm,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation<AppNavigation>();
  // A sign-up needs the consents, so this step loads them if they are missing.
  const { consents, standing } = useConsents();
  const isEmpty = consents.length === 0;
  const isKnown = !isEmpty || standing === 'loaded';
  const load = () => dispatch(getUserAgreementsAction({}));
  const loadMissing = useEffectEvent(() => isEmpty && standing !== 'loading' && load());
  useEffect(() => void loadMissing(), []);
  const areAllGiven = consents.every(getConsentBoolValue);
  const isNewUser = useAppSelector(selectPrivacyIsNewUser);
  const { isSaving, save } = useConsentSave(onConfirm);
  const { part1, part2, part3, readAndAcceptTermsOfUse } = signUpInfo.privacySetting;

  function toggle({ id }: ConsentOption) {
    if (isSaving) return;
    dispatch(togglePrivacyAction(id));
    dispatch(trackConsentUpdateEventAction({ location: PrivacySettingsLocation.SETTINGS }));
  }

  const openPolicy = () =>
    navigation.navigate(Routes.WebView, {
      type: WebViewType.directUrl,
      directUrl: getCmsContentFromStrapi(StrapiCMSHandler.PrivacyPolicy),
    });

  return (
    <>
      <ScrollView
        stickyHeaderIndices={PINNED_HEADINGS}
        style={sharedStyles.flex1}
        contentContainerStyle={styles.content}
      >
        <Heading>{t(part1.header)}</Heading>
        <View style={styles.section}>
          <CampaignRules html={t(part1.content)} />
        </View>
        <Heading>{t(part2.header)}</Heading>
        <View style={styles.section}>
          <CampaignRules html={t(part2.content)} />
          {signUpInfo.termsTableDataArray && <TaxTable rows={signUpInfo.termsTableDataArray} />}
          {part3 && <CampaignRules html={t(part3.content)} />}
        </View>
        <Heading>{t('privacy.privacySettings')}</Heading>
        <Text {...accessibility('privacy_settings_title')} style={styles.about}>
          {t('privacy.aboutPrivacySettings2')}
        </Text>
        <Pressable role="link" onPress={openPolicy} style={styles.link}>
          <Text style={styles.linkText}>{t('privacy.readFullPrivacyPolicy')}</Text>
          <ChevronRightIcon size={14} color={colors.tds_global_color_red} />
        </Pressable>
        <View>
          <ScreenState isEmpty={isEmpty} {...progressOf(standing)} onRetry={load}>
            <PrivacyList
              isInScrollView
              privacyItems={consents}
              personalDetailsText={t('privacy.personalDetailsDescription')}
              showToggleWarning={!areAllGiven}
              isNewUser={isNewUser}
              onToggle={toggle}
              onReadMore={(privacy) => navigation.navigate(Routes.PrivacyItem, { privacy })}
            />
          </ScreenState>
        </View>
        <InputCheckbox
          label={t(readAndAcceptTermsOfUse)}
          selected={isAccepted}
          onPress={() => onAccept(!isAccepted)}
          containerStyle={styles.termsBox}
        />
      </ScrollView>
      <View {...accessibility('privacy_settings_screen_footer')} style={sharedStyles.shadowTabBar}>
        <PrivacyFooter
          confirmButtonTitle={confirmButtonTitle || undefined}
          disableButton={!isKnown || !areAllGiven || !isAccepted}
          isSaving={isSaving}
          onDone={isEmpty ? onConfirm : save}
        />
      </View>
    </>
  );
}

const Heading = ({ children }: { children: string }) => (
  <View style={styles.heading}>
    <Text role="heading" style={fonts.style.tds_ui_font_heading_bold}>
      {children}
    </Text>
  </View>
);

function TaxTable({ rows }: { rows: NonNullable<SignUpInfo['termsTableDataArray']> }) {
  const { t } = useTranslation();
  const texts = 'loyalty.pelvarSignUpDetails';
  const headings = ([1, 2, 3, 4] as const).map((column) =>
    t(`${texts}.privacySettingTableHeader.header${column}`),
  );
  const lines = rows.map(({ cummulativePurchase: [from, to], ...row }) => [
    t(`${texts}.privacySettingTableRow.${to ? 'range' : 'open'}`, { from, to }),
    row.tovakQorPoints,
    row.withholdingTax,
    row.pointsCustomerWillReceive,
  ]);

  return (
    <View role="table" style={styles.table}>
      {[headings, ...lines].map((cells, line) => (
        <View key={line} role="row" style={[styles.tableRow, line === 0 && styles.tableHead]}>
          {cells.map((cell, column) => (
            <Text
              key={column}
              role="cell"
              style={[
                line === 0 ? fonts.style.tds_ui_font_footnote_bold : fonts.style.tds_ui_font_footnote_regular,
                styles.cell,
              ]}
            >
              {cell}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: spaces.tds_global_space_32 },
  heading: {
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_8,
    backgroundColor: colors.tds_global_color_white,
  },
  section: {
    gap: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_16,
  },
  about: {
    ...fonts.style.tds_ui_font_medium_regular,
    paddingHorizontal: spaces.tds_global_space_16,
    color: colors.tds_global_color_black,
  },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spaces.tds_global_space_4,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_8,
  },
  linkText: {
    ...fonts.style.tds_ui_font_medium_semi,
    color: colors.tds_global_color_red,
    textDecorationLine: 'underline',
  },
  termsBox: { alignItems: 'center', marginHorizontal: spaces.tds_global_space_16 },
  table: { borderTopWidth: 1, borderLeftWidth: 1, borderColor: colors.fg_terms_table_border },
  tableRow: { flexDirection: 'row' },
  tableHead: { backgroundColor: colors.fg_terms_table_header_background },
  cell: {
    width: '25%',
    padding: spaces.tds_global_space_4,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.fg_terms_table_border,
    textAlign: 'center',
  },
});
