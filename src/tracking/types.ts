import type { BasketLine } from '@/features/basket/types';

export type EventProperties = Record<string, unknown>;

export type TrackEventPayload = { name: string; dict?: EventProperties };

export type CatalogueEvent = { eventName: string; properties?: EventProperties };

type Id = string | number;

/** What analytics reads of a product. */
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

/** Where the customer is and how they got there. Screens hand it on as the route parameter `pageAnalytic`. */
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
  /** The product on whose page this one was recommended. */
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
  /** With one the items were added to the basket; without one they were bought. */
  sourceEvent?: string;
  pageName?: string;
  /** Not read: `sourceEvent` decides the event. */
  event?: string;
};
