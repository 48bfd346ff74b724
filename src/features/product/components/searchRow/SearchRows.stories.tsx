import { View } from 'react-native';
import { SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED } from '@/configuration/flags/flagKeys';
import { inLanguage, type Story } from '@/design/story';
import { sampleProduct, withTiers } from '../../sampleProduct';
import { ProductListLayout } from '../../types';
import type { CardProduct } from '../cards/types';
import { DiscountPrice } from '../DiscountPrice';
import { ProductSearchListItem } from './ProductSearchListItem';

const named = (english: string, thai: string, changes?: Partial<CardProduct>) => ({
  ...sampleProduct({ title: inLanguage(english, thai), ...changes }),
  ...changes,
});

/** Sample products, each with its quantity in the basket. */
const samples = (): [CardProduct, number][] => [
  [named('Eggs', 'ไข่ไก่'), 0],
  [named('Jasmine Rice', 'ข้าวหอมมะลิ', withTiers([6, 90], [12, 85])), 12],
  [named('Dry-aged Ribeye', 'เนื้อริบอายบ่มแห้ง', { isWeightedFresh: true, moq: 0.5, displayPrice: 70 }), 1234],
  [named('Sold-out Limes', 'มะนาว', { totalInventory: 0 }), 0],
  [named('Price on its way', 'กำลังโหลดราคา', { isAdditionalProductInfoLoading: true }), 0],
];

const Rows = () =>
  samples().map(([product, quantity], index) => (
    <ProductSearchListItem
      key={product.title}
      layout={ProductListLayout.SEARCH}
      product={product}
      index={index}
      isOutOfStock={product.totalInventory === 0}
      basketItem={{ productId: product.id, variantId: '', productDetails: product, quantity }}
      onPress={() => undefined}
    />
  ));

export const stories: Story[] = [
  { name: 'rows', flags: [SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED], render: () => <Rows /> },
  {
    name: 'list prices',
    render: () => (
      <View>
        <DiscountPrice displayPrice={80} originPrice={100} />
        <DiscountPrice small displayPrice={80} originPrice={100} />
        <DiscountPrice small isHorizontal showKg moq={0.5} displayPrice={50} originPrice={60} />
      </View>
    ),
  },
];
