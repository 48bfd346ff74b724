/*
 * Holds the sheets that explain how and when a basket section is delivered. `DeliverySheet` picks
 * one by delivery type and passes on the delivery window and shop name; the sheet turns the window
 * into text and renders it in `Frame`, which wraps `InfoSheet`. The bulky type has two sheets,
 * chosen by a feature flag, and the newer one also serves ONE_PX. `ShipmentSupportBottomSheet`
 * stands apart: it takes a marketplace type instead of a window.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { dateFormats } from '@/configuration/constants/dateFormats';
import { BC_1P_BULKY_DELIVERY } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { EvenText } from '@/design/atoms/EvenText';
import { Text } from '@/design/atoms/Text';
import { Bullet } from '@/design/components/Bullet';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { MarketplaceShopType } from '@/features/product/types';
import { NextDayDeliveryZiz, OfferToCarryIcon } from '@/icons';
import { useFormatDate } from '@/localisation/dates';
import { getAppBrandName, LOCALE, useLanguage } from '@/localisation/locale';
import {
  get3PDeliveryDate,
  getBulkyDeliveryDate,
  getPreOrderDeliveryDate,
} from '../../basketUtils/deliveryDates';
import { DeliveryType } from '../../constants';
import type { DeliveryInfoRequest, DeliveryWindow } from '../../types';
import { BoldMarked, StrongMarked } from '../richText';
import { texts } from '../textStyles';
import { InfoSheet, type SheetProps } from './InfoSheet';

type Props = SheetProps & DeliveryWindow & { shopName?: string };

/**
 * Callers spread all their props into this frame, including dates and the shop name. It forwards
 * only the ones named here, so the rest never reach the bottom sheet. A new sheet option therefore
 * has to be added here as well, or it is dropped without notice.
 */
const Frame = ({
  visible,
  onClose,
  title,
  children,
  closeIconAccessibilityId,
}: ComponentProps<typeof InfoSheet>) => (
  <InfoSheet
    {...{ visible, onClose, title }}
    animationType="slide"
    openDuration={200}
    closeIconAccessibilityId={closeIconAccessibilityId ?? 'standard_delivery_close_info_btn'}
  >
    {children}
  </InfoSheet>
);

const Body = ({ children }: PropsWithChildren) => <Text style={texts.medium}>{children}</Text>;
/**
 * The order is earliest, then latest, as the date helpers take them. `as const` makes the result a
 * pair; TypeScript wouldn't accept a plain array spread into separate parameters.
 */
const datesOf = (window: DeliveryWindow) =>
  [window.deliveryTimeEarliestDate, window.deliveryTimeLatestDate] as const;

export function FewDaysDeliveryBottomSheet(props: Props) {
  const { t } = useTranslation();
  // The helper makes one text of both dates, which the translation below inserts as `date`.
  const date = get3PDeliveryDate(t, ...datesOf(props));
  return (
    <Frame {...props} title={t('basket.label.standardDelivery')}>
      <EvenText style={[texts.title, texts.red]}>{t('basket.label.deliveryHandledBySeller')}</EvenText>
      <Body>{t('basket.label.sellerWillPrepare', { sellerName: props.shopName, date })}</Body>
      <Body>{t('basket.label.deliveryDateIsCalculated')}</Body>
      <Body>{t('basket.label.qorPointOnlyFor1P')}</Body>
    </Frame>
  );
}

export function OneDayDeliveryBottomSheet(props: Props) {
  const { t } = useTranslation();
  // Thai gets an extra semi-bold line about ordering in the morning, which leads the block, so the
  // "by tomorrow" line below it is set in regular weight. In other languages that extra line is
  // absent and the "by tomorrow" line is the semi-bold one.
  const isThai = useLanguage() === LOCALE.TH;
  return (
    <Frame
      {...props}
      title={t('basket.label.doorDelivery')}
      closeIconAccessibilityId="delivery_24hrs_close_info_btn"
    >
      <Body>{t('basket.label.chooseDeliveryData')}</Body>
      {isThai && <Text style={texts.bodySemi}>{t('basket.label.orderInTheMorning')}</Text>}
      <View>
        <Text style={isThai ? texts.medium : texts.bodySemi}>{t('basket.label.getProductsByTomorrow')}</Text>
        <Body>{t('basket.label.placeOrderToday')}</Body>
      </View>
      <View>
        <Text style={texts.bodySemi}>{t('basket.label.storePickupAvailable')}</Text>
        <Body>{t('basket.label.freeDelivery')}</Body>
      </View>
      <Text style={texts.note}>{t('basket.label.deliverySlotRemark')}</Text>
    </Frame>
  );
}

export function PreOrderDeliveryBottomSheet(props: Props) {
  const { t } = useTranslation();
  // `useFormatDate` is a hook, although it is called inside an argument list, so this line must
  // run on every render and can't move behind a condition.
  const deliveryBy = getPreOrderDeliveryDate(...datesOf(props), useFormatDate());
  return (
    <Frame {...props} title={t('basket.preOrder.title')}>
      <Body>
        <BoldMarked text={t('basket.preOrder.deliveredBy', { deliveryBy })} />
      </Body>
    </Frame>
  );
}

export function BulkyDeliveryBottomSheet(props: Props) {
  const { t } = useTranslation();
  return (
    <Frame {...props} title={t('basket.label.bulkyDeliveryTitle')}>
      <Body>
        {t('basket.label.deliveryDate')}{' '}
        <Text style={texts.mediumSemi}>{getBulkyDeliveryDate(t, ...datesOf(props))}</Text>
      </Body>
      <Body>{t('basket.label.bulkyDeliveryModalDesc')}</Body>
    </Frame>
  );
}

/**
 * Each entry is the last part of a `basket.message.` key, so 'floorFee' becomes
 * 'basket.message.floorFee'. `as const` keeps the literal types, from which the full key is
 * checked.
 */
const FLEET_TERMS = ['chooseDateAtCheckout', 'deliverToSpecificPoint', 'floorFee'] as const;

/**
 * Serves both ONE_PX and bulky deliveries. With `is1PX` the heading names the date range and three
 * bullets follow; without it the heading announces next-day delivery and 'getByTomorrow' comes
 * first, which makes four bullets.
 */
export function BulkyDeliveryBottomSheetV2({ is1PX, ...props }: Props & { is1PX?: boolean }) {
  const { t } = useTranslation();
  const format = useFormatDate()(dateFormats.deliveryDate);
  // The window's dates may be undefined, which is turned into null for the formatter. Both are
  // formatted in either case, but only the `is1PX` heading shows them.
  const [earliestDate, latestDate] = datesOf(props).map((date) => format(date ?? null));
  return (
    <Frame {...props} title={t('basket.label.deliveryHandledByTovak')}>
      <View style={styles.list}>
        <View style={styles.row}>
          <EvenText style={[texts.body, texts.bold, texts.red, texts.shrinking]}>
            {is1PX
              ? t('basket.message.deliveryBetween', { earliestDate, latestDate })
              : t('product.message.deliveryNextDay')}
          </EvenText>
          <NextDayDeliveryZiz width={32} height={32} />
        </View>
        {[...(is1PX ? [] : (['getByTomorrow'] as const)), ...FLEET_TERMS].map((term) => (
          <Bullet key={term}>
            <StrongMarked i18nKey={`basket.message.${term}`} />
          </Bullet>
        ))}
      </View>
      <View style={[styles.row, styles.badge]}>
        <OfferToCarryIcon />
        <Text style={[texts.medium, texts.bold]}>{t('basket.message.offerToCarryProduct')}</Text>
      </View>
      <Text style={texts.note}>{t('basket.message.tovakFleetRemark')}</Text>
    </Frame>
  );
}

export function TovakFleetDeliveryBottomSheet(props: Props) {
  const { t } = useTranslation();
  const timeFrame = get3PDeliveryDate(t, ...datesOf(props));
  return (
    <Frame {...props} title={t('basket.label.deliveryHandledByTovak')}>
      <Body>
        <StrongMarked
          i18nKey="basket.message.productIsSoldByAndDeliveredByTVQ"
          values={{ shopName: props.shopName }}
        />
      </Body>
      <Body>{t('basket.message.chooseDeliveryTimeForTovakFleet', { timeFrame })}</Body>
      <Text style={texts.note}>{t('basket.message.tovakFleetRemark')}</Text>
      <Body>{t('basket.message.qorPointsCantBeUsed')}</Body>
    </Frame>
  );
}

/**
 * ONE_PX has no entry, so it must be handled before the lookup in `DeliverySheet`. The BULKY entry
 * is reached only while the flag for bulky slots is off.
 */
const SHEETS = {
  [DeliveryType.ONE_DAY]: OneDayDeliveryBottomSheet,
  [DeliveryType.FEW_DAYS]: FewDaysDeliveryBottomSheet,
  [DeliveryType.PRE_ORDER]: PreOrderDeliveryBottomSheet,
  [DeliveryType.TOVAK_FLEET]: TovakFleetDeliveryBottomSheet,
  [DeliveryType.BULKY]: BulkyDeliveryBottomSheet,
};

/** Shows the sheet for the requested delivery type. */
export function DeliverySheet({ deliveryType, ...props }: SheetProps & DeliveryInfoRequest) {
  // The flag is read before the early returns because hooks must run in the same order on every
  // render, even when the delivery type changes.
  const hasBulkySlots = useFeatureToggle(BC_1P_BULKY_DELIVERY);
  if (deliveryType === DeliveryType.ONE_PX) return <BulkyDeliveryBottomSheetV2 {...props} is1PX />;
  if (deliveryType === DeliveryType.BULKY && hasBulkySlots) return <BulkyDeliveryBottomSheetV2 {...props} />;
  const Sheet = SHEETS[deliveryType];
  return <Sheet {...props} />;
}

/** Explains who delivers the products. Opened from the older version of the section headers. */
export function ShipmentSupportBottomSheet({
  marketplaceType,
  ...sheet
}: SheetProps & { marketplaceType: string }) {
  const { t } = useTranslation();
  const appName = getAppBrandName(useLanguage());
  // Only CONSIGNMENT counts as a brand; any other type is worded as a partner. The word becomes
  // part of both keys, so 'Brand' gives 'basket.message.deliveryHandledByBrandTitle' and the
  // matching Description. Renaming it here means renaming the translations too.
  const who = marketplaceType === MarketplaceShopType.CONSIGNMENT ? 'Brand' : 'Partner';
  return (
    <InfoSheet
      {...sheet}
      title={t(`basket.message.deliveryHandledBy${who}Title`, { appName })}
      contentStyle={styles.support}
    >
      <Text style={texts.body}>{t(`basket.message.deliveryHandledBy${who}Description`)}</Text>
    </InfoSheet>
  );
}

/**
 * `support` is passed to `InfoSheet` directly, as `Frame` wouldn't forward a `contentStyle`.
 */
const styles = StyleSheet.create({
  list: { gap: spaces.tds_global_space_8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: spaces.tds_global_space_12,
    paddingVertical: spaces.tds_global_space_6,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_8,
    borderColor: colors.tds_global_color_grey_30,
  },
  support: {
    minHeight: 218,
    paddingLeft: spaces.tds_global_space_24,
    paddingRight: spaces.tds_global_space_24,
  },
});
