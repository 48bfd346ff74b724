/*
 * Builds the stories for the small labels around a product: ribbons, status, promotion and
 * delivery lines, delivery texts in HTML, weighted fresh and instalments. The sample data comes
 * from constants and helpers, with coloured rectangles in place of pictures. The list at the end
 * connects each story to a render function and its flags. Two of these functions are used twice,
 * so that the same content can be compared under different flags.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import {
  LOYALTY_PRODUCT_PDP_ENABLED,
  SHOPPING_PDP_COMPOSITE_RENDERING_ENABLED,
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED,
} from '@/configuration/flags/flagKeys';
import { inLanguage, type Story } from '@/design/story';
import { colors } from '@/design/tokens/colors';
import { InstallmentV2 } from '@/icons';
import { PRODUCT_CARD_ZIZ_WIDTH } from '../constants';
import { sampleProduct, sampleVariant } from '../sampleProduct';
import { type CollectionContract, CollectionType, type ProductContract } from '../types';
import { DeliveryTextIcon } from './DeliveryTextIcon';
import { InstallmentPlanTooltip, SeeInstallmentPlansSection } from './installments/InstallmentLinks';
import { InstallmentOption, InstallmentOptionSkeletonLoader } from './installments/InstallmentOption';
import { ProductHtmlConfigProvider, ProductHtmlRender } from './ProductHtml';
import { ProductStatus } from './ProductStatus';
import { PromotionRibbon } from './ribbons/PromotionRibbon';
import { RibbonListRow } from './ribbons/Ribbon';
import { useRibbons } from './ribbons/useRibbons';
import { WeightedFreshBanner } from './weightedFresh/WeightedFreshBanner';
import { WeightedFreshInfoModal } from './weightedFresh/WeightedFreshInfoModal';
import { WeightedFreshPrice } from './weightedFresh/WeightedFreshPrice';

/**
 * Fills the callback props, because the stories do not react to presses.
 */
const ignore = () => {};

/**
 * Creates a collection whose picture is a rectangle inside a data URL, so it loads without a
 * network. The colour is also the id and the title, so two swatches of one colour would share an
 * id. `btoa` accepts only Latin-1 characters, which colour names satisfy.
 */
const swatch = (type: CollectionType, fill: string, width: number): CollectionContract => ({
  id: fill,
  title: fill,
  type,
  imageUrl: `data:image/svg+xml;base64,${btoa(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 30"><rect width="${width}" height="30" rx="4" fill="${fill}"/></svg>`)}`,
});
const picture = swatch(CollectionType.PROMOTION, 'gold', 113);
/**
 * Unlike a swatch, this collection has no picture. It carries a promotion condition instead: a
 * reward of 120 points for a target amount of 1500.
 */
const points: CollectionContract = {
  id: 'points',
  title: 'Points',
  type: CollectionType.QORPOINT_PROMOTION,
  promotion: {
    conditionType: 'AND',
    conditionDetail: { rewardType: 'POINT', rewardValue: 120, targetValue: 1500, targetType: 'AMOUNT' },
  },
};
/**
 * Left and right ribbons are in one list, as on a product; `useRibbons` returns them as two
 * groups.
 */
const ribbons = [
  ...['crimson', 'orange'].map((fill) => swatch(CollectionType.IMAGE_LEFT_RIBBON, fill, 22)),
  ...['teal', 'navy'].map((fill) => swatch(CollectionType.IMAGE_RIGHT_RIBBON, fill, 42)),
];

const shippingInfo = [
  { zone: 'TH', shippingPrice: 0, deliveryTimeEarliestDays: 2, deliveryTimeLatestDays: 4 },
];
/**
 * Each entry holds only the fields that differ from the sample product, and each one becomes a
 * delivery line of its own. The empty entry shows the sample product unchanged.
 */
const deliveries: Partial<ProductContract>[] = [
  {},
  { isPreOrder: true },
  { isBulky: true, shippingInfo },
  { variants: [sampleVariant({ storeCode: '3P' })] },
];

/**
 * Each picture combines one ribbon side with one status, so two cards cover both sides and both
 * statuses.
 */
function Overlays() {
  const { ribbonsLeft, ribbonsRight } = useRibbons(sampleProduct({ collections: ribbons }));
  return (
    <View style={styles.row}>
      <View style={[styles.card, styles.picture]}>
        <RibbonListRow items={ribbonsRight} />
        <ProductStatus productStatus="notDeliverable" />
      </View>
      <View style={[styles.card, styles.picture]}>
        <RibbonListRow items={ribbonsLeft} />
        <ProductStatus productStatus="notEligible" isRecommendation />
      </View>
    </View>
  );
}

/**
 * The two texts take different paths if the provider supplies a drawer. The first has only known
 * tags, so it is drawn as plain views. The second contains a `ul`, so `parseLabel` returns
 * undefined and the HTML engine renders it. Without a drawer, the engine renders both.
 */
function Fragments() {
  const line = inLanguage('Same-day delivery to your door', 'สั่งเช้า ส่งเย็น ถึงหน้าร้านของคุณวันนี้');
  const terms = inLanguage('Order by 14:00 to get it today.', 'สั่งภายใน 14:00 น. รับสินค้าวันนี้');
  // This is a tag name, not a text: it is inserted into the opening and the closing tag below, so
  // it must be a key of `ICON_TAGS`.
  const express = inLanguage('expressdeliveryiconmedium', 'expressdeliverythaiiconmedium');
  return (
    <ProductHtmlConfigProvider>
      <View style={styles.card}>
        <ProductHtmlRender
          htmlInfo={`<displayflex><samedaytruckiconsmall></samedaytruckiconsmall><ml4><fontsizesmall><ellipsistext>${line}</ellipsistext></fontsizesmall></ml4></displayflex>`}
        />
      </View>
      <ProductHtmlRender
        htmlInfo={`<badgecontainer><badgecontent><displayflex><mr8><nextdaytruckicon></nextdaytruckicon></mr8><gradienttext><b>${line}</b></gradienttext></displayflex></badgecontent></badgecontainer>
          <mt8><${express}></${express}></mt8><fontsizesmall><graytext>${terms}</graytext></fontsizesmall><ul><li>${terms}</li><li>${line}</li></ul>`}
      />
    </ProductHtmlConfigProvider>
  );
}

function Instalments() {
  const { t } = useTranslation();
  // Creates one description for each period, 3, 6 and 10, all with a rate of 0. They are joined
  // with commas below, which also shows how the option handles a longer text.
  const plans = [3, 6, 10].map((period) =>
    t('product.message.installmentPlanDescription', { rate: 0, period }),
  );
  return (
    <>
      <InstallmentPlanTooltip
        leftIcon={<InstallmentV2 />}
        title={t('product.label.seeInstallmentPlans')}
        onPress={ignore}
      />
      <SeeInstallmentPlansSection onPress={ignore} />
      <InstallmentOption title={inLanguage('Riverside Bank', 'ธนาคารริมน้ำ')} description={plans.join(', ')} />
      <InstallmentOptionSkeletonLoader />
    </>
  );
}

/**
 * The props are fixed, so the two stories that use this function differ only in their flags.
 */
const WeightedFresh = () => (
  <>
    <WeightedFreshBanner onLearnMorePressed={ignore} />
    <WeightedFreshPrice moq={0.5} displayPrice={95} priceUnit="THB" size="1 kg" />
  </>
);

export const stories: Story[] = [
  { name: 'ribbons and status', render: Overlays },
  {
    name: 'promotion and delivery lines',
    flags: [LOYALTY_PRODUCT_PDP_ENABLED],
    waitMs: 1200,
    // The three lists cover points alone, points twice together with a picture, and a picture
    // alone. The position serves as the key, which works because the lists never change their
    // order.
    render: () => (
      <View style={styles.row}>
        <View style={styles.card}>
          {[[points], [points, points, picture], [picture]].map((collections, position) => (
            <PromotionRibbon key={position} product={sampleProduct({ collections })} />
          ))}
        </View>
        <View style={styles.column}>
          {deliveries.map((changes, position) => (
            <DeliveryTextIcon key={position} product={sampleProduct(changes)} />
          ))}
        </View>
      </View>
    ),
  },
  { name: 'delivery fragments', render: Fragments },
  {
    name: 'delivery fragments, one engine',
    flags: [SHOPPING_PDP_COMPOSITE_RENDERING_ENABLED],
    render: Fragments,
  },
  {
    name: 'weighted fresh',
    flags: [SHOPPING_PDP_REVAMP_ENABLED, SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED],
    render: WeightedFresh,
  },
  { name: 'weighted fresh, older page', render: WeightedFresh },
  {
    name: 'about weighted fresh',
    fullScreen: true,
    // The modal stays open, because `isVisible` is constant and closing it does nothing.
    render: () => <WeightedFreshInfoModal isVisible onClose={ignore} />,
  },
  { name: 'instalments', render: Instalments },
];

/**
 * `card` has the width of a real product card. This limit gives `ellipsistext` an edge at which to
 * cut off a long delivery line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  column: { gap: 12 },
  card: { width: PRODUCT_CARD_ZIZ_WIDTH },
  picture: { height: 120, backgroundColor: colors.tds_global_color_grey_10 },
});
