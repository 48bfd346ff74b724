import type { BasketLine } from '@/features/basket/types';

export type EventProperties = Record<string, unknown>;

export type TrackEventPayload = { name: string; dict?: EventProperties };

export type CatalogueEvent = { eventName: string; properties?: EventProperties };

type Id = string | number;

/** The fields of a product that analytics uses. */
export type TrackedProduct = {
  id?: string | null;
  sku?: Id | null;
  tovakId?: Id | null;
  brand?: string | null;
  displayPrice?: number | string | null;
  quantity?: number | null;
  variants?: readonly { id?: Id | null }[] | null;
  sellerDetails?: { shopName?: string | null; shopId?: Id | null; marketplaceType?: string | null } | null;
};

/**
 * Where the customer is in the app, and how they got there. Screens pass this data on in the route parameter `pageAnalytic`.
 */
export type PageAnalytic = {
  currentPage?: string;
  currentId?: string;
  prevLastPage?: string;
  module?: string;
  moduleSource?: string;
  sourceEvent?: string;
  zipCode?: string;
  pageHandle?: string;
  pageSlug?: string;
  pageName?: string;
  refName?: string;
  carouselName?: string;
  carouselIndex?: number;
  algorithm?: string;
  isDiversifyResult?: boolean;
  getPersonalizedRecommendationsFromDb?: boolean;
  isSponsored?: boolean;
  query?: string;
  /** The id of the product on whose page the customer tapped a recommendation. */
  parentPDPItemID?: string;
  productParams?: { product?: TrackedProduct; position?: number; quantity?: number; indexClicked?: number };
  categoryParams?: {
    categoryId?: Id;
    subCategoryId?: Id;
    categoryPosition?: number;
    subCategoryPosition?: number;
  };
  businessParams?: { position?: number; details?: { step?: string; page?: string } };
  otherParams?: EventProperties;
};

export type BulkEventPayload = {
  basketLineItem?: readonly BasketLine[];
  /** If set, the items were added to the basket. If undefined, the items were bought. */
  sourceEvent?: string;
  pageName?: string;
  /** Not used: `sourceEvent` decides which event is sent. */
  event?: string;
};
