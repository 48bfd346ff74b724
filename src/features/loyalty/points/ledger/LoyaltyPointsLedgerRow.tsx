import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { dateFormats } from '@/configuration/constants/dateFormats';
import {
  GET_TAX_DOCUMENT_ENABLED,
  PELVAR_PLUS_MONTHLY_CAMPAIGN_ENABLED,
  SHOW_CHANNEL_NAME_FOR_CAMPAIGN_POINTS,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { formatPriceWithoutDecimal } from '@/core/money';
import { EvenText } from '@/design/atoms/EvenText';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { LoyaltyPointsIcon } from '@/icons';
import { useFormatDate } from '@/localisation/dates';
import type { AppNavigation } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';
import { ProductBadge } from '../../components/ProductBadge';
import { EventNameTypes } from '../../constants';
import type { LedgerEntry } from '../../types';
import { useDefaultCardNumber } from '../../useDefaultCardNumber';
import { describeEntry } from './describeEntry';
import { getOrderDetail } from './getOrderDetail';

type Props = {
  pointObject: LedgerEntry;
  navigation?: AppNavigation;
  downloadTaxDocument?: (ledgerId: string) => void;
  isDownloading?: boolean;
};

export function LoyaltyPointsLedgerRow({
  pointObject: entry,
  navigation,
  downloadTaxDocument,
  isDownloading,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const format = useFormatDate();
  const tovakCard = useDefaultCardNumber();
  const hasPelvarPlus = useFeatureToggle(PELVAR_PLUS_MONTHLY_CAMPAIGN_ENABLED);
  const showsCampaignChannel = useFeatureToggle(SHOW_CHANNEL_NAME_FOR_CAMPAIGN_POINTS);
  const hasTaxDocument =
    useFeatureToggle(GET_TAX_DOCUMENT_ENABLED) && entry.event_name === EventNameTypes.DEDUCT_POINTS_FOR_TAX;
  const { title, badge, reference } = describeEntry(entry, t, { hasPelvarPlus, showsCampaignChannel });

  function viewOrder() {
    if (!navigation) return;
    dispatch(
      trackSDKEventAction(AnalyticsEvents.Loyalty.QOR_POINT_LEDGER_VIEW_ORDER, {
        eventType: TrackEventType.CLICK,
        tovakCard,
        orderId: entry.orderId,
      }),
    );
    getOrderDetail(navigation, entry);
  }

  return (
    <View testID="ledger_row" style={[styles.entry, sharedStyles.divider]}>
      <View style={styles.row}>
        <View style={sharedStyles.flex1}>
          {badge && <ProductBadge {...badge} />}
          {title ? <Text style={fonts.style.tds_ui_font_body_semi}>{title}</Text> : null}
          {reference ? <Text style={fonts.style.tds_ui_font_subText_regular}>{reference}</Text> : null}
          <Text style={styles.note}>
            {format(dateFormats.loyaltyLedgerRowDate)(entry.created_at ?? null)}
          </Text>
        </View>
        <View style={styles.side}>
          <View style={styles.amount}>
            <Text
              style={entry.debit ? fonts.style.tds_ui_font_body_bold : styles.earned}
            >{`${entry.debit ? '-' : '+'} ${formatPriceWithoutDecimal(entry.debit || entry.credit)}`}</Text>
            <LoyaltyPointsIcon size={16} />
          </View>
          {entry.orderId ? (
            <Pressable role="link" hitSlop={spaces.tds_global_space_12} onPress={viewOrder}>
              <Text style={styles.link}>{t('loyalty.ledger.view_order')}</Text>
            </Pressable>
          ) : null}
        </View>
      </View>
      {hasTaxDocument && downloadTaxDocument && (
        <View style={styles.certificate}>
          <EvenText style={[styles.note, sharedStyles.flex1]}>
            {t('loyalty.ledger.withHoldingTaxDesc')}
          </EvenText>
          <Button
            small
            outline
            iconLeft
            icon={<Image source={imageAssets.withHoldingTaxDownloadIcon} style={styles.downloadIcon} />}
            title={t('loyalty.ledger.withHoldingTaxDownload')}
            loader={isDownloading}
            style={styles.download}
            onPress={() => downloadTaxDocument(entry.id)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: {
    gap: spaces.tds_global_space_8,
    marginHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_12,
  },
  row: { flexDirection: 'row', gap: spaces.tds_global_space_16 },
  side: { alignItems: 'flex-end', justifyContent: 'space-between' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_4 },
  earned: { ...fonts.style.tds_ui_font_body_bold, color: colors.tds_global_color_green_40 },
  note: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },
  link: { ...fonts.style.tds_ui_font_subText_semi, color: colors.tds_global_color_red },
  certificate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  download: { height: spaces.tds_global_space_32, minWidth: spaces.tds_global_space_120 },
  downloadIcon: { width: 16, height: 16 },
});
