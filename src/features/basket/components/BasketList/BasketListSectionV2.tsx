import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IS_NARROW_SCREEN } from '@/configuration/constants/layout';
import { BC_APP_ENABLE_PRE_ORDER } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { SellerIcon, TovakQorBrandLogo } from '@/icons';
import { inBaht } from '../../basketUtils/totals';
import { selectStoredBasket } from '../../selectors';
import type { DeliveryWindow } from '../../types';
import { BoldMarked } from '../richText';
import { Bar, BasketListSectionV2FullSkeletonLoader } from '../skeletons';
import { texts } from '../textStyles';
import { DeliveryLabel, type LabelKind } from './deliveryLabels';
import { Band, HeaderRow } from './parts';

type Props = DeliveryWindow & {
  /** The position of the section, starting at 1. */
  index: number;
  shopName: string;
  header?: string;
  productType?: string;
  /** `subtotal` and `deliveryFee` are undefined if the service has not returned them. */
  subtotal?: number;
  deliveryFee?: number;
  /** The standard delivery fee. Shown struck through if the retailer delivers for free. */
  initialFee: number;
  totalDisplayPricePostVoucher?: number;
  minimumOrderAmount: number;
  isTovakQorSeller: boolean;
  isTovakFleetSeller: boolean;
  isBulkDelivery: boolean;
  isPreOrderDelivery: boolean;
  isAlcoholSection: boolean;
  hasBasketUnavailableItems: boolean;
  priceLoading?: boolean;
  /**
   * The product whose new quantity is being sent. If it is also the section's first product (`itemProductID`), the section's
   * prices are shown as loading.
   */
  selectedProductID?: string;
  itemProductID?: string;
  fullLoading?: boolean;
  onInfoPress: () => void;
  onAlcoholTCPress: () => void;
};

const GREEN_BAND = { background: colors.tds_global_color_green_10, color: colors.tds_global_color_green_100 };
const EMPTY_BAND = { background: colors.tds_global_color_white };
/** The height of a band with two lines of text. */
const TWO_LINES = 46;

function labelKindOf(props: Props): LabelKind {
  if (props.isTovakFleetSeller) return 'ownFleet';
  if (!props.isTovakQorSeller) return 'fewDays';
  if (props.isBulkDelivery) return 'bulky';
  return props.isPreOrderDelivery ? 'preOrder' : 'oneDay';
}

/** A section's header with its seller, its delivery and its prices. */
export function BasketListSectionV2(props: Props) {
  const { shopName, header, productType, isAlcoholSection, onInfoPress } = props;
  const isTyped = useFeatureToggle(BC_APP_ENABLE_PRE_ORDER) && Boolean(productType);
  if (props.fullLoading) return <BasketListSectionV2FullSkeletonLoader />;

  const isLeading = props.index === 1;
  const kind = labelKindOf(props);
  const { deliveryTimeEarliestDate, deliveryTimeLatestDate } = props;
  const label = { kind, shopName, deliveryTimeEarliestDate, deliveryTimeLatestDate, onPress: onInfoPress };
  const terms = isAlcoholSection &&
    kind === 'oneDay' && { kind: 'alcohol' as const, onPress: props.onAlcoholTCPress };

  return (
    <View {...accessibility('basket_section')}>
      {props.hasBasketUnavailableItems && !!header && isLeading && (
        <Band isStrong {...GREEN_BAND}>
          {header}
        </Band>
      )}
      {(isLeading || !isTyped) && (
        <HeaderRow>
          <View style={styles.seller}>
            <View style={styles.name}>
              <SellerIcon size={16} />
              <View {...accessibility(shopName)} style={texts.shrinking}>
                {props.isTovakQorSeller ? (
                  <TovakQorBrandLogo size={88} />
                ) : (
                  <Text numberOfLines={1} style={texts.mediumSemi}>
                    {shopName}
                  </Text>
                )}
              </View>
            </View>
            <DeliveryLabel {...label} />
          </View>
          <Prices {...props} />
        </HeaderRow>
      )}
      {isTyped && (
        <HeaderRow>
          <Text style={fonts.style.tds_ui_font_subText_bold}>{productType}</Text>
          {(!isLeading || isAlcoholSection) && <DeliveryLabel {...label} {...terms} />}
        </HeaderRow>
      )}
      {isLeading && props.isTovakQorSeller && <Nudge {...props} />}
    </View>
  );
}

function Prices({ shopName, subtotal, deliveryFee, initialFee, isTovakQorSeller, ...loading }: Props) {
  const { t } = useTranslation();
  if (loading.priceLoading && loading.selectedProductID === loading.itemProductID)
    return (
      <View style={[styles.prices, styles.bars]}>
        <Bar width={60} height={17} />
        <Bar width={100} height={14} />
      </View>
    );

  const isFree = deliveryFee === 0;
  return (
    <View style={styles.prices}>
      {subtotal !== undefined && (
        <View style={styles.price}>
          <Text style={texts.note}>{`${t('basket.label.subtotal')}:`}</Text>
          <Text {...accessibility(`${shopName}_subtotal_price`)} style={[texts.medium, texts.bold]}>
            {inBaht(subtotal)}
          </Text>
        </View>
      )}
      {deliveryFee !== undefined && (
        <View style={styles.price}>
          <Text style={texts.note}>{`${t('basket.label.deliveryFee')}:`}</Text>
          {isFree && isTovakQorSeller && (
            <Text {...accessibility(`${shopName}_original_delivery_fee`)} style={[texts.small, texts.struck]}>
              {inBaht(initialFee)}
            </Text>
          )}
          <Text
            {...accessibility(`${shopName}_display_delivery_fee`)}
            style={[texts.small, isFree && texts.red]}
          >
            {isFree ? t('basket.label.free') : inBaht(deliveryFee)}
          </Text>
        </View>
      )}
    </View>
  );
}

function useNudge({
  totalDisplayPricePostVoucher: total,
  minimumOrderAmount,
  deliveryFee,
  isAlcoholSection,
}: Props) {
  const { t } = useTranslation();
  const threshold = useAppSelector((state) => selectStoredBasket(state).basket.freeShippingValue ?? 0);
  if (total === undefined || deliveryFee === undefined) return '';
  if (deliveryFee === 0) return total > minimumOrderAmount ? t('basket.label.gotFreeDeliverySeller') : '';
  if (isAlcoholSection || total < minimumOrderAmount || total >= threshold) return '';
  return t('basket.label.shopMoreToGetFreeDelivery', { sum: inBaht(threshold - total) });
}

/**
 * Tells the customer how to get free delivery. If there is nothing to tell, the band is empty but keeps its height, so that the
 * lines do not move while the customer taps a counter.
 */
function Nudge(props: Props) {
  const text = useNudge(props);
  return (
    <Band {...(text ? GREEN_BAND : EMPTY_BAND)} minHeight={IS_NARROW_SCREEN ? TWO_LINES : undefined}>
      <BoldMarked text={text} />
    </Band>
  );
}

const styles = StyleSheet.create({
  seller: { flex: 1, gap: spaces.tds_global_space_2 },
  name: { height: 22, flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_6 },
  prices: {
    // Wide enough for the struck-through fee and the word "Free", so that the width never changes. The delivery label next to
    // the prices then always has the same number of lines.
    minWidth: 146,
    alignSelf: 'flex-start',
    alignItems: 'flex-end',
    gap: spaces.tds_global_space_2,
  },
  bars: { gap: spaces.tds_global_space_8 },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: spaces.tds_global_space_4 },
});
