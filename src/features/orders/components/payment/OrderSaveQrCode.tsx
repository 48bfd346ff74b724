import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { ORDER_STATUS_UI_BOOST_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { formatPrice } from '@/core/money';
import { useSavePhotoToGallery } from '@/core/saveFiles';
import { useConvertComponentToImg } from '@/core/useConvertComponentToImg';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { showFailure, showSuccess } from '@/design/flashMessage/outcomeMessages';
import { pointToSettings } from '@/design/pointToSettings';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { InfoSmIcon } from '@/icons';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { trackError } from '@/tracking/trackError';
import { orderStyles } from '../orderStyles';
import { HowToPaySheet, PaymentReminder, SavedQrCodeImage } from './qrParts';

type Props = {
  qrCodeImg: string;
  payCode: string;
  payTo: string;
  payAmount?: number;
  payDate: string;
  containerStyle?: StyleProp<ViewStyle>;
};

const GALLERY_NAME = 'quorexPaymentQr.png';
const LAST_IOS_WITHOUT_DATA_PICTURES = 16;

const saveQRCodeImage = (dataUri: string) =>
  files.writeToCache(`temp-qr-${Date.now()}.png`, dataUri.replace(/^.*?base64,?/, ''));

/**
 * Returns the URL of the QR picture. iOS 16 and older versions can't display a data URL, so the picture is saved as a file
 * first. Until then, the URL is empty.
 */
function useDisplaySource(qrCodeImg: string) {
  const needsFile =
    device.os === 'ios' && Number.parseInt(device.osVersion, 10) <= LAST_IOS_WITHOUT_DATA_PICTURES;
  const [file, setFile] = useState({ of: '', uri: '' });

  useEffect(() => {
    if (!needsFile || !qrCodeImg) return;
    let isWanted = true;
    saveQRCodeImage(qrCodeImg).then((uri) => isWanted && setFile({ of: qrCodeImg, uri: uri ?? qrCodeImg }));
    return () => {
      isWanted = false;
    };
  }, [needsFile, qrCodeImg]);

  if (!needsFile) return qrCodeImg;
  return file.of === qrCodeImg ? file.uri : '';
}

export function OrderSaveQrCode({ qrCodeImg, payAmount, containerStyle, ...facts }: Props) {
  const { t } = useTranslation();
  const hasReminder = useFeatureToggle(ORDER_STATUS_UI_BOOST_ENABLED);
  const source = useDisplaySource(qrCodeImg);
  const [isHelpOpen, setHelpOpen] = useState(false);
  const [picture, capture] = useConvertComponentToImg({ result: 'base64' });
  const { savePhotoToGallery } = useSavePhotoToGallery();

  const handleClickButton = () =>
    capture()
      .then((png) => savePhotoToGallery(png, GALLERY_NAME))
      .then(({ isSavedPhoto, isPermissionBlocked }) => {
        if (isPermissionBlocked) pointToSettings('screens.noPhotos');
        else if (isSavedPhoto) showSuccess('order.qr.imgSaved');
        else showFailure();
      })
      .catch((failure) => {
        trackError(failure);
        showFailure();
      });

  return (
    <View testID="order_qr" style={styles.block}>
      <View aria-hidden style={styles.offScreen}>
        <View ref={picture} collapsable={false}>
          <SavedQrCodeImage
            {...facts}
            qrCodeImg={source}
            payAmount={payAmount === undefined ? '-' : `฿${formatPrice(payAmount)}`}
          />
        </View>
      </View>
      <HowToPaySheet visible={isHelpOpen} onDismiss={() => setHelpOpen(false)} />
      {hasReminder && <PaymentReminder payDate={facts.payDate} />}
      <View style={[styles.centred, containerStyle]}>
        {!hasReminder && (
          <Text style={[orderStyles.body, orderStyles.centred]}>
            {t('order.qr.completePaymentBefore')} <Text style={orderStyles.red}>{facts.payDate}</Text>
          </Text>
        )}
        {source ? <Image testID="order_qr_image" source={{ uri: source }} style={styles.code} /> : null}
        <Pressable
          role="button"
          testID="order_qr_help"
          hitSlop={12}
          style={orderStyles.row}
          onPress={() => setHelpOpen(true)}
        >
          <Text style={orderStyles.body}>{t('order.qr.howPayment')}</Text>
          <InfoSmIcon color={colors.tds_global_color_red} />
        </Pressable>
        <Button outline title={t('order.qr.saveQr')} style={styles.save} onPress={handleClickButton} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spaces.tds_global_space_12 },
  offScreen: { position: 'absolute', left: SCREEN_WIDTH, width: '100%' },
  centred: { alignItems: 'center', gap: spaces.tds_global_space_12 },
  code: { width: 174, height: 174 },
  save: { alignSelf: 'stretch' },
});
