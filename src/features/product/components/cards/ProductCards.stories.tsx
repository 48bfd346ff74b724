import { StyleSheet, View } from 'react-native';
import {
  INSTALLMENT_PAYMENT_FOR_BULKY_PRODUCTS,
  SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { inLanguage, type Story } from '@/design/story';
import { setStoreCodesAction } from '@/features/location/actions';
import { sampleProduct, withTiers } from '../../sampleProduct';
import { InstallmentTypes, type ProductContract, ProductListLayout } from '../../types';
import { ListHeader } from '../ProductsList/ListHeader';
import { ListHeaderLoader, ProductListSkeletonLoader } from '../ProductsList/loaders';
import { ProductCardZiz } from './ProductCard';
import { ProductSeeAllCard } from './ProductSeeAllCard';
import { CompactProductCardSkeletonLoader } from './skeletons';
import type { CardProduct, ProductCardProps } from './types';

const flags = [SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED, INSTALLMENT_PAYMENT_FOR_BULKY_PRODUCTS];
/** The delay before the screenshot, so that the promotion ribbons can load. */
const waitMs = 1200;

const named = (english: string, thai: string, changes?: Partial<ProductContract>) =>
  sampleProduct({ title: inLanguage(english, thai), brand: inLanguage('golden field', 'ทุ่งทอง'), ...changes });

/** Sample products, each with its quantity in the basket. */
const samples = (): [CardProduct, number][] => [
  [{ ...named('Eggs', 'ไข่ไก่'), isSponsored: true }, 0],
  [named('Jasmine Rice', 'ข้าวหอมมะลิ', { deliveryIn24Hrs: true, ...withTiers([6, 90], [12, 85]) }), 12],
  [
    named(
      'Dry-aged Ribeye for Steakhouses and Hotel Buffets',
      'เนื้อริบอายบ่มแห้งชั้นดีที่สุดสำหรับร้านสเต๊กและบุฟเฟต์โรงแรม',
      {
        isWeightedFresh: true,
        sellInPiece: true,
        moq: 0.5,
        size: '1 kg',
        displayPrice: 700,
        originPrice: 820,
      },
    ),
    3,
  ],
  [
    named('Glass-door Drinks Chiller', 'ตู้แช่เครื่องดื่ม', {
      isBulky: true,
      installmentType: InstallmentTypes.SUPPLIER_SUBSIDIZED,
      displayPrice: 32900,
      originPrice: 45900,
      shippingInfo: [{ zone: '', shippingPrice: 0, deliveryTimeEarliestDays: 3, deliveryTimeLatestDays: 7 }],
    }),
    0,
  ],
  [named('Coriander', 'ผักชี', { totalInventory: 0 }), 0],
  [{ ...named('Fish Sauce', 'น้ำปลา'), isAdditionalProductInfoLoading: true }, 0],
];

/** Adds a sample store of the retailer, because without a store no product can be delivered. */
const useSampleStore = () =>
  useDispatchWhen(true, () => setStoreCodesAction([{ storeCode: '01', name: 'Sample' }]));

function Cards(variant: Partial<ProductCardProps>) {
  useSampleStore();
  return (
    <View style={variant.layout ? styles.grid : styles.tiles}>
      {samples().map(([product, quantity], index) => (
        <ProductCardZiz
          key={product.title}
          isAdsCarousel
          layout={ProductListLayout.PROMOTIONS}
          {...variant}
          product={product}
          index={index}
          basketItem={{ productId: product.id, variantId: '', quantity }}
          onPress={() => undefined}
        />
      ))}
    </View>
  );
}

function sheet(name: string, sample: number): Story {
  function Card() {
    useSampleStore();
    const [product] = samples()[sample] ?? [sampleProduct()];
    return (
      <ProductCardZiz
        layout={ProductListLayout.PROMOTIONS}
        product={{ ...product, title: 'Sample' }}
        index={0}
        onPress={() => undefined}
      />
    );
  }
  return {
    name: `quantity sheet, ${name}`,
    flags,
    fullScreen: true,
    tap: 'Sample_add_btn',
    waitMs: 500,
    render: Card,
  };
}

export const stories: Story[] = [
  { name: 'in a grid', flags, waitMs, render: () => <Cards layout={ProductListLayout.PRODUCT} /> },
  { name: 'compact', flags, render: () => <Cards compactCard /> },
  { name: 'recommended', flags, render: () => <Cards isNewRecommendationCard /> },
  {
    name: 'loading, and around the cards',
    render: () => (
      <>
        <ListHeader title={inLanguage('Rice and grains', 'ข้าวและธัญพืช')} listLength={40} />
        <ListHeaderLoader />
        <ProductListSkeletonLoader itemCount={2} />
        <View style={styles.tiles}>
          <CompactProductCardSkeletonLoader />
          <ProductSeeAllCard />
        </View>
      </>
    ),
  },
  sheet('tier prices', 1),
  sheet('by weight', 2),
  sheet('instalments', 3),
];

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
