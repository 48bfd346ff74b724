import { useTranslation } from 'react-i18next';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { TovakQorBrandLogo } from '@/icons';
import { orderStyles } from '../orderStyles';

type PictureProps = {
  qrCodeImg: string;
  payTo: string;
  payCode: string;
  payAmount: string;
  payDate: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The picture that is saved to the gallery, so that a banking app can read the QR code. */
export function SavedQrCodeImage({
  qrCodeImg,
  payTo,
  payCode,
  payAmount,
  payDate,
  containerStyle,
}: PictureProps) {
  const { t } = useTranslation();
  const facts = [
    ['order.qr.paymentTo', payTo],
    ['order.qr.paymentCode', payCode],
    ['order.qr.payAmount', payAmount],
    ['order.qr.paymentValidTill', payDate],
  ] as const;

  return (
    <View style={[styles.picture, containerStyle]}>
      <TovakQorBrandLogo size={174} />
      <Image source={qrCodeImg ? { uri: qrCodeImg } : undefined} style={styles.code} />
      <View style={styles.facts}>
        {facts.map(([label, value]) => (
          <View key={label}>
            <Text style={orderStyles.note}>{t(label)}</Text>
            <Text style={fonts.style.tds_ui_font_body_semi}>{value}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/** `payDate` has a time, a comma and a date, such as "12:00, 5 Feb". */
export function PaymentReminder({ payDate }: { payDate: string }) {
  const { t } = useTranslation();
  const [payByTime, payByDate = ''] = payDate.split(',');
  return (
    <View style={styles.reminder}>
      <Image source={imageAssets.info} style={styles.info} />
      <Text style={[fonts.style.tds_ui_font_subText_bold, sharedStyles.flex1]}>
        {t('order.qr.payBefore', { payByTime, payByDate: payByDate.trim() })}
      </Text>
    </View>
  );
}

export function HowToPaySheet({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  const { t } = useTranslation();
  return (
    <BottomSheet visible={visible} onDismiss={onDismiss} contentStyle={styles.steps}>
      <Text role="heading" style={[fonts.style.tds_ui_font_heading_h3_semi, orderStyles.red]}>
        {t('order.qr.howPayment')}
      </Text>
      {([1, 2, 3, 4] as const).map((step) => (
        <View key={step} style={styles.step}>
          <Text style={orderStyles.body}>•</Text>
          <Text style={[orderStyles.body, sharedStyles.flex1]}>{t(`order.qr.paymentStep${step}`)}</Text>
        </View>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  picture: {
    alignItems: 'center',
    gap: spaces.tds_global_space_20,
    padding: spaces.tds_global_space_24,
    backgroundColor: colors.tds_global_color_white,
  },
  code: { width: 200, height: 200 },
  facts: {
    alignSelf: 'stretch',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_16,
    borderRadius: radius.tds_global_radius_10,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  reminder: {
    ...orderStyles.row,
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_light_blue,
  },
  info: { width: 24, height: 24 },
  steps: { gap: spaces.tds_global_space_12, paddingBottom: spaces.tds_global_space_32 },
  step: { flexDirection: 'row', gap: spaces.tds_global_space_8 },
});
