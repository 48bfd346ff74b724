import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { spokenName } from '@/design/accessibility';
import { CentredText } from '@/design/atoms/CentredText';
import { Text } from '@/design/atoms/Text';
import { Barcode } from '@/design/components/Barcode';
import { IconButton } from '@/design/components/IconButton';
import { SystemModal } from '@/design/components/SystemModal';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { LeftIcon } from '@/icons';
import { DIGITAL_VOUCHER_CODE_FORMAT } from '../rewardVoucherConstants';

type Props = { voucherNumber: string; showModal: boolean; closeModal: () => void };

/** Shows a voucher on the whole screen, so that it can be scanned in a shop. */
export function ScannableDigitalVoucher({ voucherNumber, showModal, closeModal }: Props) {
  const { t } = useTranslation();
  // Removes spaces around line breaks, because they would move the centred text to the side.
  const provider = t('loyalty.rewardsCampaign.digitalVoucher.poweredBy').replace(/ *\n */g, '\n');
  const { top } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const size = { width: window.height * 0.6, height: Math.min(window.width * 0.7, 280) };
  if (!showModal) return null;

  return (
    <SystemModal statusBarTranslucent onRequestClose={closeModal}>
      <View testID="scannable_voucher" style={styles.screen}>
        <CentredText style={styles.note}>
          {t('loyalty.rewardsCampaign.digitalVoucher.instruction')}
        </CentredText>
        {/* The frame has the width and height of the rotated card, because the layout ignores the rotation. */}
        <View style={[styles.frame, { width: size.height, height: size.width }]}>
          <View style={[styles.card, size]}>
            <Text style={fonts.style.tds_ui_font_heading_h2_semi}>{voucherNumber}</Text>
            <Barcode
              value={voucherNumber}
              format={DIGITAL_VOUCHER_CODE_FORMAT}
              height={spaces.tds_global_space_120}
              moduleWidth={4}
              maxWidth={size.width * 0.8}
            />
          </View>
        </View>
        <CentredText style={styles.note}>{provider}</CentredText>
        <IconButton
          icon={<LeftIcon />}
          accessibilityId="digital_card_back_icon"
          {...spokenName(t('global.back'))}
          onPress={closeModal}
          containerStyle={[styles.back, { marginTop: top }]}
        />
      </View>
    </SystemModal>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_24,
    backgroundColor: colors.tds_global_color_black_100,
  },
  back: { position: 'absolute', top: spaces.tds_global_space_16, left: spaces.tds_global_space_16 },
  note: {
    ...fonts.style.tds_ui_font_medium_regular,
    color: colors.tds_global_color_white,
  },
  frame: { alignItems: 'center', justifyContent: 'center' },
  card: {
    position: 'absolute',
    transform: [{ rotate: '-90deg' }],
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_10,
    backgroundColor: colors.tds_global_color_white,
  },
});
