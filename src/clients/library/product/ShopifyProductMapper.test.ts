/*
 * Checks how storefront products are converted, using small products built in memory and no
 * requests. `map` puts the given metafields into an otherwise fixed product and converts it, so
 * each test states just the metafields it is about. The last test covers the extras of an order's
 * lines, which have a mapper of their own.
 */
import type { StorefrontProduct } from './models';
import { ShopifyProductExtrasMapper } from './ShopifyProductExtrasMapper';
import { ShopifyProductMapper } from './ShopifyProductMapper';

type Metafields = Record<string, unknown>;

const edges = <Node>(nodes: Node[]) => ({ edges: nodes.map((node) => ({ node })) });

/**
 * Text is kept as it is, so a test can pass invalid JSON such as `{`; other values are serialised.
 */
const metafields = (values: Metafields) =>
  edges(
    Object.entries(values).map(([key, value]) => ({
      key,
      value: typeof value === 'string' ? value : JSON.stringify(value),
    })),
  );

/**
 * The first argument holds the product's metafields, and each further argument creates one
 * variant. With no further argument the product has no variants.
 */
function map(ofProduct: Metafields, ...ofVariants: Metafields[]) {
  const price = { amount: '99.00', currencyCode: 'THB' };
  const product: StorefrontProduct = {
    id: btoa('gid://shopify/Product/8012'),
    title: 'Rice',
    descriptionHtml: '',
    totalInventory: 3,
    priceRange: { minVariantPrice: price, maxVariantPrice: price },
    variants: edges(
      ofVariants.map((values) => ({
        id: 'v',
        sku: 's',
        price: '99.00',
        compareAtPrice: null,
        metafields: metafields(values),
      })),
    ),
    images: edges([]),
    collections: edges([]),
    metafields: metafields(ofProduct),
  };
  return new ShopifyProductMapper({ product }).buildSingle();
}

test('size, measurements and codes are read from `extras`; if `extras` is invalid, only these fields are missing', () => {
  const extras = {
    unitNetContent: '500',
    unitNetContentUnit: 'g',
    units: 12,
    unitType: 'pcs',
    packagingHeight: '1.005 cm',
    providerSku: 'P1',
  };
  // `1.005 cm` is read as 1.005 and rounded up to 1.01. The missing width becomes 0 and the
  // missing `skuCode` an empty string.
  expect(map({ extras })).toMatchObject({
    size: '500 g × 12 pcs',
    measurements: { height: 1.01, width: 0, dimensionUnit: 'cm' },
    sku: 'P1',
    skuCode: '',
  });

  const product = map({ extras: '{', brand: 'Ruang Arun', title: 'Other' });
  // The `title` metafield must not replace the product's own title. With no variant to compare
  // with, the original price equals the display price.
  expect(product).toMatchObject({ brand: 'Ruang Arun', title: 'Rice', displayPrice: 99, originPrice: 99 });
  expect(product).not.toHaveProperty('size');
});

test("the seller's name is from the last variant, seller details and shipping from the last variant that has them, the discount from the first variant", () => {
  // A shipping price of `0` must become null, and `3 days` must be read as 3.
  const shippingInfo = { TH: { 'shipping-price': '0', 'delivery-time-earliest-days': '3 days' } };
  // The second variant has a name but no shop id or shipping data, so those of the first must
  // survive. Its null discount period gives empty dates.
  const product = map(
    {},
    {
      sellerInfo: { shopId: 7, shopName: 'First', marketplaceType: null, shippingInfo },
      discountPeriod: { discountEndDate: '2024-06-01' },
    },
    { sellerInfo: { shopName: 'Last' }, discountPeriod: null },
  );
  expect(product).toMatchObject({
    seller: 'Last',
    sellerDetails: { shopId: 7, shopName: 'First', fulfilledByPlatform: 'Quorex', marketplaceType: null },
    shippingInfo: [
      {
        zone: 'TH',
        shippingPrice: null,
        deliveryTimeEarliestDays: 3,
        deliveryTimeEarliestDate: expect.any(String),
        deliveryTimeLatestDate: null,
      },
    ],
    discountStartDate: '',
    discountEndDate: '2024-06-01',
    variants: [{ discountEndDate: '2024-06-01' }, { discountEndDate: '' }],
  });
});

// Invalid JSON in a variant's metafield isn't caught, in contrast to `extras`.
test.each(['sellerInfo', 'discountPeriod'])('an invalid %s makes the conversion fail', (key) => {
  expect(() => map({}, { [key]: '{' })).toThrow();
});

test("the extras of an order's products are returned with the line ids as keys", () => {
  // The second line has no product, so its extras come from an empty object: null for units and 0
  // for sizes.
  const lineItems = edges([
    { id: 'a', product: { privateMetafield: { value: '{"units":"6"}' } } },
    { id: 'b', product: null },
  ]);
  expect(new ShopifyProductExtrasMapper().build({ order: { lineItems } })).toMatchObject({
    a: { units: 6 },
    b: { units: null, unitWidth: 0 },
  });
});
