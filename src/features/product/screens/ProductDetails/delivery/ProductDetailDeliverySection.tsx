/*
 * Shows the delivery section of the product page in one of seven layouts. One hook picks the
 * layout from the feature flags and the product's facts, and the section renders the chosen
 * component with its own props. The layouts share their titles, lines and badges through the parts
 * module, and those that display a date range get it from useDeliveryDates. Three of them pass on
 * the handler that opens further delivery information; the others ignore it.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { getProductStoreCode, is1PTovakStore } from '@/clients/library/product/productStatusRules';
import { SHOPPING_1P_NEXT_DAY_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { Text } from '@/design/atoms/Text';
import { Bullet } from '@/design/components/Bullet';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ProductHtmlRender } from '@/features/product/components/ProductHtml';
import { useDeliveryDates } from '@/features/product/hooks/useDeliveryDates';
import { getDeliveryAccessibilityId } from '@/features/product/hooks/useProductCardDeliveryData';
import { getSellerName } from '@/features/product/productUtils/facts';
import type { ProductContract } from '@/features/product/types';
import { DeliveryType } from '@/features/product/types';
import { ChevronForwardIcon, InstallmentV2, PreOrderIcon } from '@/icons';
import { BUDDHIST_ERA_DIFFERENCE, bangkokClock } from '@/localisation/dates';
import { LOCALE } from '@/localisation/language';
import { useLanguage } from '@/localisation/locale';
import { useIsInstallmentAvailable, useIsRevamp } from '../hooks/layoutHooks';
import {
  CutOffTimes,
  DeliveryBadge,
  Line,
  lineStyle,
  NextDayBadge,
  PartnerBadge,
  Strong,
  Title,
} from './parts';

type Props = { product: ProductContract; handleClickOnInfoIcon: () => void };

const isFirstParty = (product: ProductContract) => is1PTovakStore(getProductStoreCode(product));

export function ProductDetailDeliverySection(props: Props) {
  // The hook returns a component, not an element. Rendering it as Layout gives each layout its own
  // hooks, so they may call different ones. The layouts must stay at module level: a component
  // created during render would be mounted anew each time.
  const Layout = useLayout(props.product);
  return (
    <View testID="pdp_delivery" style={styles.section}>
      <Layout {...props} />
    </View>
  );
}

/**
 * The order of the checks is the priority of the layouts. For example, a pre-order product that
 * also offers installments gets the pre-order layout, because that check comes first. The three
 * hooks run before the first return, as React needs the same hooks in the same order on every
 * render.
 */
function useLayout(product: ProductContract) {
  const isRevamp = useIsRevamp();
  const hasBulkyNextDay = useFeatureToggle(SHOPPING_1P_NEXT_DAY_ENABLED);
  const hasInstallments = useIsInstallmentAvailable(product);
  // Without a summary, a revamp page continues with the older layouts below.
  if (isRevamp && product.deliveryDescription?.summary) return Summary;
  // Only reachable while the revamp is off. With the revamp on, a bulky first-party product
  // without a summary can still end up in BulkyRange.
  if (hasBulkyNextDay && !isRevamp && product.isBulky && isFirstParty(product)) return BulkyNextDay;
  if (product.isPreOrder) return DeliveryTimePreOrder;
  if (hasInstallments) return OnInstallments;
  if (product.deliveryIn24Hrs) return WithinADay;
  // What remains here is neither a pre-order, nor on installments, nor delivered within 24 hours.
  return product.isBulky ? BulkyRange : PartnerRange;
}

/**
 * The whole row can be pressed, not just the icon. This layout is chosen only if the summary has
 * text, so the empty fallback merely satisfies the type.
 */
function Summary({ product, handleClickOnInfoIcon }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('product.message.delivery')}</Title>
      <Pressable role="button" onPress={handleClickOnInfoIcon} style={styles.row}>
        <View style={sharedStyles.flex1}>
          <ProductHtmlRender htmlInfo={product.deliveryDescription?.summary ?? ''} />
        </View>
        <ChevronForwardIcon />
      </Pressable>
    </>
  );
}

/**
 * With is1PX set, the badge shows the date range and the bullet about tomorrow is left out.
 * Otherwise the child of the badge is falsy, NextDayBadge falls back to its standard text, and the
 * bullet appears. The numbered bullets start at 2 because text 1 belongs to that conditional
 * bullet.
 */
function BulkyNextDay({ product }: Props) {
  const { t } = useTranslation();
  const { range } = useDeliveryDates(product);
  return (
    <>
      <Title>{t('product.message.deliveryTimeTitle')}</Title>
      <NextDayBadge>{product.is1PX && t('product.message.deliveryBetween') + range}</NextDayBadge>
      <Line>{t('product.message.deliveryTimePeriodTitle')}</Line>
      {!product.is1PX && (
        <Bullet style={lineStyle}>
          <Strong>{t('product.message.nextDayDeliveryTomorrow')}</Strong>
          {t('product.message.nextDayDeliveryDesc1')}
        </Bullet>
      )}
      {([2, 3, 4] as const).map((point) => (
        <Bullet style={lineStyle} key={point}>
          {t(`product.message.nextDayDeliveryDesc${point}`)}
        </Bullet>
      ))}
    </>
  );
}

/**
 * Passes the earliest and latest date separately, since the translation places each of them in its
 * own sentence.
 */
function DeliveryTimePreOrder({ product }: Props) {
  const { t } = useTranslation();
  const { earliestDate, latestDate } = useDeliveryDates(product);
  return (
    <>
      <Title>{t('product.message.deliveryPeriodTitle')}</Title>
      <DeliveryBadge
        id={getDeliveryAccessibilityId(DeliveryType.PRE_ORDER, product.title)}
        color={colors.tds_global_color_bright_blue}
        icon={<PreOrderIcon width={24} height={24} />}
      >
        {t('product.message.deliveryPreOrder', { earliestDate, latestDate })}
      </DeliveryBadge>
      <Line>
        {`${t('product.message.deliveryByPreOrder')} `}
        <Strong>{t('product.message.deliveryBy')}</Strong>
      </Line>
    </>
  );
}

/**
 * The range is followed by a year, and the text below depends on the seller: first-party products
 * list three fixed points, others name the seller.
 */
function OnInstallments({ product }: Props) {
  const { t } = useTranslation();
  const { range } = useDeliveryDates(product);
  // The year of the delivery. In late December, this may be the next year.
  const lastDay = bangkokClock(product.shippingInfo?.[0]?.deliveryTimeLatestDate || undefined);
  // Thai text counts years in the Buddhist era. With a difference of 543, a delivery in 2025 is
  // shown as 2568; in other languages it stays 2025.
  const year = lastDay.year() + (useLanguage() === LOCALE.TH ? BUDDHIST_ERA_DIFFERENCE : 0);
  return (
    <>
      <Title>{t('product.message.deliveryTimeTitle')}</Title>
      <View style={styles.row}>
        <InstallmentV2 />
        <Text
          style={styles.period}
        >{`${t('product.message.installmentDeliveryBetween')}${range} ${year}`}</Text>
      </View>
      {isFirstParty(product) ? (
        <>
          <Line>{t('product.message.deliveryTimePeriodTitle')}</Line>
          {([1, 2, 3] as const).map((point) => (
            <Bullet style={lineStyle} key={point}>
              {t(`product.message.installmentDeliveryDesc${point}`)}
            </Bullet>
          ))}
        </>
      ) : (
        <>
          <Line>
            {t('product.message.deliveryBySeller', { sellerName: getSellerName(product.seller ?? '') })}
          </Line>
          <Line>{t('product.message.installmentDeliveryDescFor3P')}</Line>
        </>
      )}
    </>
  );
}

/**
 * Its info icon matches the 24-hour terms in DeliveryInfoSheet, as both depend on deliveryIn24Hrs.
 */
function WithinADay({ product, handleClickOnInfoIcon }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <Title onInfoPress={handleClickOnInfoIcon}>{t('product.message.deliveryTimeTitle')}</Title>
      <CutOffTimes id={getDeliveryAccessibilityId(DeliveryType.First_Party, product.title)} />
    </>
  );
}

/**
 * Shows the range as plain text without a badge, and has no info icon, so the handler is not taken
 * from the props.
 */
function BulkyRange({ product }: Props) {
  const { t } = useTranslation();
  const { range } = useDeliveryDates(product);
  return (
    <>
      <Title>{t('product.message.deliveryPeriodTitle')}</Title>
      <Line>
        {t('product.message.deliveryBetween')}
        <Strong>{range}</Strong>
      </Line>
      <Line>{t('product.message.deliveryTimePeriodTitle')}</Line>
      <Line>{t('product.message.deliverySeparateSubTitle')}</Line>
    </>
  );
}

/**
 * The last resort of useLayout, for products that are not bulky either.
 */
function PartnerRange({ product, handleClickOnInfoIcon }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <Title onInfoPress={handleClickOnInfoIcon}>{t('product.message.deliveryTimeTitle')}</Title>
      <PartnerBadge product={product} />
      <Line>{t('product.message.estimatedDeliveryTimeDescription')}</Line>
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: spaces.tds_global_space_6, paddingBottom: spaces.tds_global_space_16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
  period: { ...fonts.style.tds_ui_font_body_semi, flex: 1, color: colors.tds_global_color_purple_20 },
});
