// Unused. Instead, `LoyaltyTopBannerV3` shows the number of points.
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { formatPriceWithoutDecimal } from '@/core/money';
import { useAppSelector } from '@/core/storeHooks';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { isPointsAppliedOnBasket } from '@/features/basket/basketUtils/pointsProgress';
import { readBasket } from '@/features/basket/storedBasket';
import { Balance } from '@/features/loyalty/components/Balance';
import { UploadedImage } from '@/features/loyalty/components/UploadedImage';
import { useDefaultCardNumber } from '@/features/loyalty/useDefaultCardNumber';
import { formatTovakCardNumber } from '@/features/membership/formatTovakCardNumber';
import { getMemberShipCardSelector } from '@/features/membership/selectors';
import { ChevronRightIcon, LoyaltyPointsIcon } from '@/icons';
import { LOYALTY_S3_FILE_NAMES } from './constants';

/** Shows the number of points beside a picture, and a button to switch the member card. */
export function LoyaltyDescriptionV2({ onChangeTovakCard }: { onChangeTovakCard: () => void }) {
  const { t } = useTranslation();
  const cardNumber = useDefaultCardNumber();
  const hasChoice = useAppSelector((state) => getMemberShipCardSelector(state).length > 1);

  function handleChangeTovakCard() {
    if (!isPointsAppliedOnBasket(readBasket().basket)) return onChangeTovakCard();
    showFlashMessage({
      type: 'warning',
      icon: 'warning',
      message: t('points.message.removePointsToSwitchCard'),
    });
  }

  return (
    <View {...accessibility('loyalty_dashboard_banner_desc')} style={styles.block}>
      <View {...accessibility('loyalty_dashboard_banner_desc_row')} style={styles.row}>
        <View style={styles.words}>
          <Text style={fonts.style.tds_ui_font_subText_semi}>
            {t('loyalty.label.number_accumulated_points')}
          </Text>
          <View style={styles.row}>
            <LoyaltyPointsIcon size={24} />
            <Balance>
              {(points) => (
                <Text style={fonts.style.tds_ui_font_heading_h3_semi}>
                  {formatPriceWithoutDecimal(points)}
                </Text>
              )}
            </Balance>
          </View>
          <Text style={fonts.style.tds_ui_font_grey_text_regular}>
            {t('loyalty.label.points_deadline_info')}
          </Text>
          <Pressable role="button" disabled={!hasChoice} onPress={handleChangeTovakCard}>
            <Text style={fonts.style.tds_ui_font_footnote_regular}>{t('loyalty.label.tovak_cardV2')}</Text>
            <View style={styles.row}>
              <Text style={fonts.style.tds_ui_font_subText_semi}>{formatTovakCardNumber(cardNumber)}</Text>
              {hasChoice && <ChevronRightIcon size={12} />}
            </View>
          </Pressable>
        </View>
        <View {...accessibility('loyalty_dashboard_banner_girl_image')} style={styles.picture}>
          <UploadedImage name={LOYALTY_S3_FILE_NAMES.DASHBOARD_TOVAK_QOR_POINTS} width={152} height={140} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: spaces.tds_global_space_16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
  words: { flex: 1, gap: spaces.tds_global_space_4 },
  picture: { flex: 1, alignItems: 'flex-end' },
});
