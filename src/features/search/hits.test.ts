import { sampleProduct, withTiers } from '@/features/product/sampleProduct';
import { translator } from '@/localisation/translator';
import { getProductSearchResultFromTypesense } from './hits';

const document = {
  id: 'v7',
  productId: '7',
  title: 'ข้าว',
  titleEn: 'Rice',
  brand: 'ทุ่งทอง',
  brandEn: '',
  displayPrice: 95,
  originalPrice: 110,
  priceUnit: 'THB',
  images: [],
  inventoryQuantity: 4,
};

it.each([
  ['th', 'ข้าว'],
  ['en', 'Rice'],
])('shows the product name in %s, or in Thai if there is no English name', async (language, title) => {
  await translator.changeLanguage(language);
  expect(getProductSearchResultFromTypesense([{ document }])).toMatchObject([
    { title, brand: 'ทุ่งทอง', sku: '' },
  ]);
});

it('takes prices and stock from the search document, but size and tier prices from the product record', () => {
  const product = sampleProduct(withTiers([6, 90]));
  const [, item] = getProductSearchResultFromTypesense([
    { document },
    { document: { ...document, product }, curated: true },
  ]);
  expect(item).toMatchObject({
    position: 1,
    isSponsored: true,
    displayPrice: 95,
    originPrice: 110,
    totalInventory: 4,
    size: '12 pcs',
  });
  expect(item?.slabPricesWithZeroTier?.slabPriceTiers.map((row) => row.priceInVat)).toEqual([100, 90]);
});
