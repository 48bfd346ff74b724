import { StyleSheet, View } from 'react-native';
import {
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED,
} from '@/configuration/flags/flagKeys';
import type { Story } from '@/design/story';
import { colors } from '@/design/tokens/colors';
import { PRODUCT_CARD_ZIZ_WIDTH } from '../constants';
import { sampleProduct, withTiers } from '../sampleProduct';
import { PRICE_BOX_LAYOUT } from '../types';
import { PriceBox } from './PriceBox';
import { UpchargeBanner } from './UpchargeBanner';
import { WholesalePricesSection } from './wholesale/WholesalePricesSection';

const flags = [SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED];
const tiered = sampleProduct(withTiers([6, 90], [12, 85]));
const fiveTiers = sampleProduct({
  displayPrice: 1290,
  ...withTiers([6, 1250], [12, 1190], [24, 1150], [120, 1099]),
});
const weighed = sampleProduct({
  isWeightedFresh: true,
  moq: 0.5,
  size: '1 kg',
  displayPrice: 700,
  originPrice: 720,
  ...withTiers([3, 650], [5, 620]),
});
const products = [
  sampleProduct(),
  sampleProduct({ displayPrice: 80 }),
  sampleProduct({ displayPrice: 99.5 }),
  tiered,
  weighed,
  sampleProduct({ displayPrice: 32900, originPrice: 45900 }),
];

const boxes = (boxLayout: PRICE_BOX_LAYOUT, quantityInBasket?: number) => () => (
  <View style={styles.grid}>
    {products.map((product, position) => (
      <View key={position} style={styles.card}>
        <PriceBox
          product={product}
          boxLayout={boxLayout}
          quantityInBasket={quantityInBasket}
          renderPlusButton={<View style={styles.button} />}
        />
      </View>
    ))}
  </View>
);

export const stories: Story[] = [
  { name: 'on cards', flags, render: boxes(PRICE_BOX_LAYOUT.PLP) },
  { name: 'in the quantity sheet', flags, render: boxes(PRICE_BOX_LAYOUT.ADD_TO_BASKET_BOTTOMSHEET, 3) },
  {
    name: 'on the page',
    flags: [...flags, SHOPPING_PDP_REVAMP_ENABLED],
    render: boxes(PRICE_BOX_LAYOUT.PDP, 12),
  },
  { name: 'on the older page', flags, render: boxes(PRICE_BOX_LAYOUT.PDP) },
  {
    name: 'tier columns',
    flags,
    render: () =>
      [tiered, weighed, fiveTiers].map((product) => (
        <WholesalePricesSection
          key={product.displayPrice}
          product={product}
          slabPriceTiersWithZeroTier={product.slabPricesWithZeroTier?.slabPriceTiers}
        />
      )),
  },
  {
    name: 'tier rows and surcharges',
    render: () => (
      <>
        <WholesalePricesSection
          small
          priceUnit="THB"
          slabPriceTiersWithZeroTier={tiered.slabPricesWithZeroTier?.slabPriceTiers}
        />
        <UpchargeBanner percentage={5} minimumThreshold={10} />
        <UpchargeBanner percentage={3} minimumThreshold={1} isWeightedFresh />
      </>
    ),
  },
];

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  card: { width: PRODUCT_CARD_ZIZ_WIDTH - 2 },
  button: { width: 32, height: 32, borderRadius: 16, backgroundColor: colors.tds_global_color_white },
});
