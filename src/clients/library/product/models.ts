import type {
  ImageContract,
  MetafieldContract,
  PriceRangeContract,
  ProductContract,
  ShippingInfoContract,
  VariantContract,
} from '@/features/product/types';

// The library's types are the app's types without the fields that only the app adds.
export type VariantModel = VariantContract & { storefrontId?: string };
export type ProductModel = Omit<ProductContract, 'slabPricesWithZeroTier' | 'storeCode' | 'tovakId'>;
export type ShippingInfoModel = ShippingInfoContract;

/** A product as the product service sends it: its ids have no prefix. */
export type ServiceProduct = Omit<ProductModel, 'categoryIds'>;

/** The storefront sends variant prices as strings, and they are not converted. */
export type StorefrontVariantModel = Omit<VariantModel, 'price' | 'compareAtPrice'> & {
  price: string;
  compareAtPrice: string | null;
};
export type StorefrontProductModel = Omit<ProductModel, 'variants'> & { variants: StorefrontVariantModel[] };

export type Edges<Node> = { edges: { node: Node }[] };

export type StorefrontVariant = Pick<
  StorefrontVariantModel,
  'id' | 'sku' | 'price' | 'compareAtPrice' | 'storefrontId' | 'rmsStatus'
> & {
  metafields: Edges<MetafieldContract>;
};

export type StorefrontProduct = {
  id: string;
  title: string;
  descriptionHtml: string;
  totalInventory: number;
  variants: Edges<StorefrontVariant>;
  priceRange: PriceRangeContract;
  images: Edges<ImageContract>;
  metafields: Edges<MetafieldContract>;
  collections: Edges<{ id: string }>;
};

export type StorefrontPage = {
  edges: { node: StorefrontProduct; cursor: string }[];
  pageInfo: { hasNextPage: boolean; hasPreviousPage: boolean };
};
