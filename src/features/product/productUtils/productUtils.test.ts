import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import { currentEnvConfig } from '@/configuration/environment';
import { attribution } from '@/platform/attribution';
import { sampleProduct, withTiers } from '../sampleProduct';
import { CollectionType, ProductUnavailableReasonCodes } from '../types';
import { formatProduct } from './formatProduct';
import { getProductDeepLink } from './getProductDeepLink';
import {
  getCurrentPageName,
  getPageNameFromRecommendationDetail,
  getPLPPagename,
  getRecommendationPagename,
} from './pageNames';
import { calculateUnitPrice, getDiscountPercentageFormatted } from './prices';
import { getRecommendationPieceResult, getRecommendationPieceResultV2 } from './recommendations';
import { getProductCardLeftRibbonsData } from './ribbons';
import { getTargetSlabPriceTier } from './slabTiers';
import { getProductHtmlDescription, getUnitDescription, productMeasurementsText } from './texts';

test('an incomplete product gets default values and one variant, and its `storeCode` is cleared', () => {
  expect(formatProduct({ status: '', storeCode: '07', slabPrices: { slabPriceTiers: [] } })).toMatchObject({
    status: 'ACTIVE',
    storeCode: '',
    displayPrice: 0,
    variants: [{ id: '', storeCode: '' }],
    slabPricesWithZeroTier: undefined,
  });
});

test.each([
  [0, 1],
  [0.5, 0],
  [5, 0],
  [6, 1],
  [12, 2],
  [100, 2],
])('a quantity of %d has the price of tier %d', (quantity, tier) => {
  const { slabPriceTiers } = withTiers([6, 95], [12, 90]).slabPrices;
  const product = sampleProduct({ slabPrices: { slabPriceTiers: slabPriceTiers.reverse() } });
  expect(getTargetSlabPriceTier(product.slabPricesWithZeroTier?.slabPriceTiers, quantity)?.tier).toBe(tier);
});

test.each([
  [71, 100, '-29%'],
  [17.91, 19.9, '-10%'],
  [66.5, 100, '-33%'],
  [undefined, 100, '-100%'],
  [99.5, 100, undefined],
  [120, 100, undefined],
  [80, 0, undefined],
])('a price of %p with the original price %p shows the discount %p', (price, origin, tag) => {
  expect(getDiscountPercentageFormatted(price, origin)).toBe(tag);
});

test.each([
  ['12 pcs', 8.333],
  [undefined, 100],
  ['0 g', undefined],
  ['box', Number.NaN],
])('if a pack of %p costs 100, one piece costs %p', (size, price) => {
  expect(calculateUnitPrice(size, 100)).toBe(price);
});

test.each([
  ['12 pcs', false, 'en', ' per pc'],
  ['2 box(es)', false, 'en', ' per box'],
  ['1.5 kg', true, 'en', ' per kg'],
  ['12 pcs', false, 'th', ' ต่อหน่วย'],
  ['1 kg', true, 'th', ' ต่อหน่วย kg'],
] as const)(
  'the unit of the size %p (sold by weight: %p, language: %s) is shown as %p',
  (size, isWeighed, language, text) => {
    expect(getUnitDescription(size, isWeighed, language)).toBe(text);
  },
);

test('missing measurements are shown as a dash, and only plain descriptions keep their line breaks', () => {
  expect(productMeasurementsText({ width: 30, length: 0, height: 10, dimensionUnit: 'cm' })).toBe(
    '30 x - x 10 cm',
  );
  expect(productMeasurementsText({})).toBe('');
  expect(['a\nb', '<p>a\nb</p>'].map(getProductHtmlDescription)).toEqual(['<pre>a\nb</pre>', '<p>a\nb</p>']);
});

test('only the first two left ribbons with a picture are shown', () => {
  const collections = [
    ['None', ''],
    ['Sale', 'a.png'],
    ['', 'b.png'],
    ['Third', 'c.png'],
  ].map(([title = '', imageUrl], id) => ({
    id: String(id),
    title,
    imageUrl,
    type: CollectionType.IMAGE_LEFT_RIBBON,
  }));
  expect(getProductCardLeftRibbonsData({ collections }).map((ribbon) => ribbon.accessibilityId)).toEqual([
    'left_ribbon_Sale',
    'left_ribbon_2',
  ]);
});

test.each([
  [getCurrentPageName('Shopping'), 'homepage'],
  [getCurrentPageName('constructor'), 'constructor'],
  [getPLPPagename('categorylist', ''), 'categorylist'],
  [getPLPPagename('categorylist', 'rice'), 'search'],
  [getRecommendationPagename('RecommendForYou', 'topPicks'), 'topPicksForYou'],
  [getRecommendationPagename('Basket', 'topPicks'), 'Basket'],
  [getPageNameFromRecommendationDetail('PDP', 'pdpBoughtTogetherCarousel'), 'PDP'],
  [getPageNameFromRecommendationDetail('basket', 'pdpBoughtTogetherCarousel'), 'boughtTogether'],
])('a page has the correct name in analytics, case %#', (name, expected) => expect(name).toBe(expected));

test('recommendations keep their order and scores, without products that are unavailable or not loaded', () => {
  const unavailableReason = { code: ProductUnavailableReasonCodes.UNAVAILABLE_IN_KX9, message: '' };
  const products = [{}, { totalInventory: 0 }, {}, { unavailableReason }].map((fields, index) =>
    sampleProduct({ id: `${PRODUCT_ID_PREFIX}${index + 1}`, variants: [], ...fields }),
  );
  expect(getRecommendationPieceResult(['3', '9', '4', '2', '1'], products)).toEqual([
    products[2],
    products[0],
  ]);
  expect(getRecommendationPieceResult([], products, [{ productId: '1', similarity: 0.9 }])).toMatchObject([
    { similarityScore: 0.9 },
  ]);
  expect(getRecommendationPieceResultV2([{ id: '3', alreadyPurchased: true }], products)).toMatchObject([
    { id: products[2]?.id, alreadyPurchased: true },
  ]);
});

test('a share link opens the web shop if the app is missing, and an error is thrown if no link can be created', async () => {
  const generate = jest.mocked(attribution.generateInviteLink).mockResolvedValueOnce(undefined);
  await expect(getProductDeepLink('42')).rejects.toThrow();
  expect(generate.mock.lastCall?.[1].userParams).toMatchObject({
    deep_link_value: 'product',
    deep_link_sub1: '42',
    af_web_dp: `${currentEnvConfig.WEB_APP_URL}/en/p/42`,
  });
});
