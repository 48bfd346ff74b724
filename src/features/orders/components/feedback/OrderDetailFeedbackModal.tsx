import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { EvenText } from '@/design/atoms/EvenText';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { FlashMessageHost } from '@/design/flashMessage/FlashMessageHost';
import { overlayFlashMessageRef, showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { CustomerSupportBanner } from '../details/CustomerSupportBanner';
import { FeedbackCloseButton } from './feedbackCards';
import { OrderRatingSection } from './OrderRatingSection';
import type { FeedbackType, Verdicts } from './ratings';

type Props = {
  verdicts: Verdicts;
  onChange: (verdicts: Verdicts) => void;
  isSending: boolean;
  submitFeedback: (isClosedInsteadOfSubmit: boolean) => void;
};

export function OrderDetailFeedbackModal({ verdicts, onChange, isSending, submitFeedback }: Props) {
  const { t } = useTranslation();
  const section = (type: FeedbackType) => (
    <OrderRatingSection
      feedbackType={type}
      verdict={verdicts[type]}
      onChange={(verdict) => onChange({ ...verdicts, [type]: verdict })}
    />
  );

  return (
    <SafeAreaProvider>
      <SafeAreaView style={styles.screen}>
        <View style={styles.header}>
          <Text role="heading" style={fonts.style.tds_ui_font_heading_bold}>
            {t('postPurchaseFeedback.detailFeedback.pageTitle')}
          </Text>
          <FeedbackCloseButton size={30} onPress={() => submitFeedback(true)} />
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          <EvenText style={fonts.style.tds_ui_font_heading_bold}>
            {t('postPurchaseFeedback.detailFeedback.title')}
          </EvenText>
          {section('productAndPackaging')}
          {section('deliveryService')}
          <CustomerSupportBanner isShopify />
        </ScrollView>
        <View style={styles.footer}>
          <Button
            testId="order_feedback_submit"
            title={t('postPurchaseFeedback.detailFeedback.submitFeedback')}
            loader={isSending}
            disabled={isSending}
            onPress={() => submitFeedback(false)}
          />
        </View>
      </SafeAreaView>
      <FlashMessageHost ref={overlayFlashMessageRef} />
    </SafeAreaProvider>
  );
}

export const showFeedbackMessage = (type: 'info' | 'danger', message: string) =>
  showFlashMessage({
    type,
    icon: type,
    message,
    style: styles.message,
    renderFlashMessageIcon: () => <Image source={imageAssets.warningIcon} style={styles.warning} />,
  });

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.tds_global_color_white },
  header: { ...sharedStyles.divider, alignItems: 'center', justifyContent: 'center', height: 54 },
  content: { gap: spaces.tds_global_space_24, padding: spaces.tds_global_space_16 },
  footer: { ...sharedStyles.dividerTop, padding: spaces.tds_global_space_16 },
  message: { ...sharedStyles.flashMessage, backgroundColor: colors.tds_global_color_orange_20 },
  warning: { width: 24, height: 24 },
});
