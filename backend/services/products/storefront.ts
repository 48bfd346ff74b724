import { Refusal } from '../../core/replies';
import type { GraphqlFields } from '../../core/types';
import { findCollection, productsOfCollection } from '../../data/catalogue/collections';
import { findProduct } from '../../data/catalogue/products';
import type { Product } from '../../data/catalogue/types';
import { presentProduct } from './present';

type Paging = { first: number; after?: string | null };

const storefrontId = (kind: string, id: string) => btoa(`gid://shopify/${kind}/${id}`);

function numberIn(kind: string, globalId: string) {
  const id = globalId.match(`^gid://shopify/${kind}/(\\d+)$`)?.[1];
  if (!id) throw new Refusal(400, 'Invalid global id');
  return id;
}

const connection =
  <Node>(nodes: Node[]) =>
  ({ first, after }: Paging) => {
    const start = after ? Number(atob(after)) : 0;
    return {
      edges: nodes
        .slice(start, start + first)
        .map((node, index) => ({ node, cursor: btoa(String(start + index + 1)) })),
      pageInfo: { hasNextPage: start + first < nodes.length, hasPreviousPage: start > 0 },
    };
  };

const metafields = (ownerId: string, values: Record<string, string>) =>
  connection(
    Object.entries(values).map(([key, value], index) => ({
      id: storefrontId('Metafield', ownerId + index),
      key,
      value,
    })),
  );

/** A product as the storefront sends it. Values for which the storefront has no field are sent as JSON texts in metafields. */
function storefrontProduct(product: Product, origin: string) {
  const shown = presentProduct(product, {}, origin);
  const { id, sku, skuCode, measurements, discountStartDate, discountEndDate } = shown;
  const [unitNetContent, unitNetContentUnit] = product.content.split(' ');
  const extras = {
    unitNetContent,
    unitNetContentUnit,
    units: product.units,
    unitType: 'pcs',
    providerSku: sku,
    skuCode,
    packagingHeight: measurements.height,
    packagingLength: measurements.length,
    packagingWidth: measurements.width,
    packagingWeight: measurements.weight,
  };
  const shippingInfo = Object.fromEntries(
    shown.shippingInfo.map((terms) => [
      terms.zone,
      {
        'shipping-price': String(terms.shippingPrice),
        'delivery-time-earliest-days': String(terms.deliveryTimeEarliestDays),
        'delivery-time-latest-days': String(terms.deliveryTimeLatestDays),
      },
    ]),
  );
  const price = { amount: product.price.toFixed(2), currencyCode: shown.priceUnit };
  const variant = {
    id: storefrontId('ProductVariant', product.variantId),
    sku,
    price: price.amount,
    compareAtPrice: product.originPrice > product.price ? product.originPrice.toFixed(2) : null,
    metafields: metafields(product.variantId, {
      sellerInfo: JSON.stringify({ ...shown.sellerDetails, shippingInfo }),
      discountPeriod: JSON.stringify({ discountStartDate, discountEndDate }),
    }),
  };
  return {
    id: storefrontId('Product', id),
    title: shown.title,
    descriptionHtml: shown.description,
    totalInventory: shown.totalInventory,
    priceRange: { minVariantPrice: price, maxVariantPrice: price },
    variants: connection([variant]),
    images: connection(
      shown.imageUrls.map((originalSrc, index) => ({
        id: storefrontId('ProductImage', id + index),
        originalSrc,
      })),
    ),
    collections: connection(
      shown.collections.map((collection) => ({ id: storefrontId('Collection', collection.id) })),
    ),
    metafields: metafields(id, {
      brand: shown.brand,
      extras: JSON.stringify(extras),
      shelfNumber: `A${id.slice(0, 3)}`,
      storageInformation: shown.storageInformation,
    }),
  };
}

const connectionTypes = ['Product', 'ProductVariant', 'ProductImage', 'Metafield', 'Collection'].map(
  (node) => `
    type ${node}Edge { node: ${node}!, cursor: String! }
    type ${node}Connection { edges: [${node}Edge!]!, pageInfo: ConnectionPageInfo! }`,
);

export const storefrontProducts: GraphqlFields = {
  endpoints: ['storefront'],
  schema: `
    ${connectionTypes.join('')}
    type ConnectionPageInfo { hasNextPage: Boolean!, hasPreviousPage: Boolean! }
    type Metafield { id: ID!, key: String!, value: String! }
    type ProductImage { id: ID!, originalSrc: String! }
    type ProductPrice { amount: String!, currencyCode: String! }
    type ProductPriceRange { minVariantPrice: ProductPrice!, maxVariantPrice: ProductPrice! }
    type ProductVariant { id: ID!, sku: String, price: String!, compareAtPrice: String, metafields(first: Int!): MetafieldConnection! }
    type Product {
      id: ID!, title: String!, descriptionHtml: String!, totalInventory: Int, priceRange: ProductPriceRange!
      variants(first: Int!): ProductVariantConnection!, images(first: Int!): ProductImageConnection!
      metafields(first: Int!): MetafieldConnection!, collections(first: Int!): CollectionConnection!
    }
    type Collection { id: ID!, products(first: Int!, after: String): ProductConnection! }
    extend type Query { product(id: ID!): Product, collection(id: ID!): Collection }
  `,
  resolvers: {
    product({ id }: { id: string }, { url }) {
      const product = findProduct(numberIn('Product', id));
      return product && storefrontProduct(product, url.origin);
    },
    collection({ id }: { id: string }, { url }) {
      const collection = findCollection(numberIn('Collection', id));
      if (!collection) return null;
      const products = productsOfCollection(collection.id).map((product) =>
        storefrontProduct(product, url.origin),
      );
      return { id: storefrontId('Collection', collection.id), products: connection(products) };
    },
  },
};
