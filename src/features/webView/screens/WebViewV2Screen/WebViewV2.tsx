import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { APP_ENABLE_ONB_WEBVIEW_INCOGNITO } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { accessibility } from '@/design/accessibility';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { PrivacyFooter } from '@/features/privacy/components/PrivacyFooter';
import type { WebViewMessage } from '@/platform/webView/types';
import { PageHeader } from '../../components/PageHeader';
import { ScreenPage } from '../../components/ScreenPage';
import type { WebViewRef } from '../../messages';
import type { WebViewParams } from '../../types';

export type WebViewV2Props = {
  params: WebViewParams;
  webViewRef: WebViewRef;
  onCloseV2: () => void;
  onMessage: (event: WebViewMessage) => void;
  /** If set, the header has only a back button, and a footer shows the button "Apply Now!". */
  promotion?: { onBack: () => void; onNext: () => void };
};

export function WebViewV2({ params, webViewRef, onCloseV2, onMessage, promotion }: WebViewV2Props) {
  const { t } = useTranslation();
  const incognito = useFeatureToggle(APP_ENABLE_ONB_WEBVIEW_INCOGNITO);
  const header = promotion ? { onBack: promotion.onBack } : { title: params.headerTitle, onClose: onCloseV2 };

  return (
    <>
      {!params.isHeaderHidden && <PageHeader {...header} />}
      <ScreenPage ref={webViewRef} url={params.directUrl ?? ''} incognito={incognito} onMessage={onMessage} />
      {promotion && (
        <View
          style={[styles.footer, sharedStyles.shadowTabBar]}
          {...accessibility('privacy_settings_screen_footer')}
        >
          <PrivacyFooter confirmButtonTitle={t('global.applyNow')} onDone={promotion.onNext} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  footer: {
    backgroundColor: colors.tds_global_color_white,
    elevation: 18,
  },
});
