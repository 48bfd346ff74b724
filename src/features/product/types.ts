import type { PageAnalytic } from '@/tracking/types';

export enum ProductStatusType {
  ACTIVE = 'ACTIVE',
  ARCHIVED = 'ARCHIVED',
  DRAFT = 'DRAFT',
}

export enum MarketplaceShopType {
  CONSIGNMENT = 'Consignment',
  DROPSHIP_SOD = 'Dropship_SOD',
  DROPSHIP_FBM = 'Dropship_FBM',
  TOVAK_FLEET = 'Tovak_Fleet',
}

export enum DeliveryType {
  Bulky = 'Bulky',
  First_Party = '24h',
  Third_Party = '3to5days',
  PRE_ORDER = 'Pre-Order',
}

export enum RecommendationCarouselType {
  SIMILAR_PRODUCT_FROM_SAME_BRAND = 'similarProductFromSameBrand',
  OTHER_SIMILAR_PRODUCT = 'otherSimilarProduct',
  MIGHT_ALSO_LIKE = 'mightAlsoLike',
  BOUGHT_TOGATHER = 'boughtTogather',
}

export enum InstallmentTypes {
  CUSTOMER_SUBSIDIZED = 'yes_customer_subsidized',
  SUPPLIER_SUBSIDIZED = 'yes_supplier_subsidized',
}

export enum CollectionType {
  NONE = 'NONE',
  LOYALTY = 'LOYALTY',
  PROMOTION = 'PROMOTION',
  IMAGE_LEFT_RIBBON = 'IMAGE_LEFT_RIBBON',
  IMAGE_RIGHT_RIBBON = 'IMAGE_RIGHT_RIBBON',
  QORPOINT_PROMOTION = 'QORPOINT_PROMOTION',
}

export enum ProductListLayout {
  PRODUCT = 'PRODUCT',
  SEARCH = 'SEARCH',
  RECOMMENDATIONS = 'RECOMMENDATIONS',
  PROMOTIONS = 'PROMOTIONS',
}

export enum PRICE_BOX_LAYOUT {
  PLP = 'PLP',
  PDP = 'PDP',
  ADD_TO_BASKET_BOTTOMSHEET = 'ADD_TO_BASKET_BOTTOMSHEET',
}

/** The title of the ribbon for products with slab prices. */
export enum SLAB_PRICE_RIBBONS {
  RIBBON_SLAB_PRICING = 'RIBBON_SLAB_PRICING',
}

export enum ProductUnavailableReasonCodes {
  ALCOHOL_LESS_THAN_REQUIRED_QUANTITY = 'ALCOHOL_LESS_THAN_REQUIRED_QUANTITY',
  ALCOHOL_PROHIBITED_PERIOD = 'ALCOHOL_PROHIBITED_PERIOD',
  EXPIRED_ALCOHOL_LICENSE = 'EXPIRED_ALCOHOL_LICENSE',
  UNAVAILABLE_IN_KX9 = 'UNAVAILABLE_IN_KX9',
  UNAVAILABLE_IN_KV1 = 'UNAVAILABLE_IN_KV1',
}

export type MetafieldContract = { key: string; value: string };
export type BrandDetails = { displayName?: string; flexiPageHandle?: string; logoUrl?: string };
/** HTML texts about the delivery: `singleLine` for cards, `summary` for the product page, `popup` for the information sheet. */
export type DeliveryDescription = { singleLine?: string; summary?: string; popup?: string };
export type UnavailableReason = { code: ProductUnavailableReasonCodes; message: string };
export type UpchargeContract = { percentage: number; minimumThreshold: number };

export type SlabPriceTierContract = {
  /** 0 means the ordinary price, which the app adds to the tiers. */
  tier: number;
  /** The minimum quantity for this price, in units, or in kilograms for fresh products sold by weight. */
  quantity: number;
  priceInVat: number;
  discount: number;
};

export type SlabPricesContract = { slabPriceDescription?: string; slabPriceTiers?: SlabPriceTierContract[] };

/** The tier prices in order, starting with the ordinary price. */
export type SlabPricesWithZeroTier = Required<Pick<SlabPricesContract, 'slabPriceTiers'>> &
  SlabPricesContract;

export type ShopContract = {
  /** A value of `MarketplaceShopType`, or null for the retailer's own goods. */
  marketplaceType?: string | null;
  fulfilledByPlatform?: string | null;
  shopId: number;
  shopName: string;
  pro_details?: {
    VAT_number: number;
    corporate_name: string;
    identification_number: string;
    tax_identification_number: string;
  };
};

export type VariantContract = {
  id: string;
  sku: string;
  price: number;
  compareAtPrice?: number | null;
  discountStartDate?: string;
  discountEndDate?: string;
  storeCode?: string;
  outsideOfDeliveryZone?: boolean;
  inventoryQuantity?: number;
  metafields?: MetafieldContract[];
  isExpressDelivery?: boolean;
  rmsStatus?: string;
};

export type ShippingInfoContract = {
  zone: string;
  shippingPrice: number | null;
  deliveryTimeEarliestDays: number | null;
  deliveryTimeLatestDays: number | null;
  /** A string in the service's reply, and a `Date` after `formatProduct`. */
  deliveryTimeEarliestDate?: string | Date | null;
  deliveryTimeLatestDate?: string | Date | null;
};

export type ProductMeasurementContract = {
  height?: number;
  length?: number;
  width?: number;
  dimensionUnit?: string;
  weight?: number;
  weightUnit?: string;
};

export type CollectionPromotion = {
  conditionType: string;
  /** If `targetType` is "UNIT", `targetValue` is a number of units, otherwise an amount in baht. */
  conditionDetail: { rewardType: string; rewardValue: number; targetValue: number; targetType: string };
  ruleId?: string;
  terms?: string;
  skuCount?: number;
  maxCap?: number;
};

export type CollectionContract = {
  id: string;
  handle?: string;
  title: string;
  /** The title in the app's other language, English or Thai. */
  titleAlt?: string;
  startDate?: string | null;
  endDate?: string | null;
  imageUrl?: string | null;
  type: CollectionType;
  description?: string | null;
  displayOrder?: number;
  promotion?: CollectionPromotion | null;
};

/** A product. Its optional fields are only present if the query requested them. */
export type ProductContract = {
  id: string;
  title: string;
  brand?: string;
  brandDetails?: BrandDetails | null;
  description?: string;
  /** The content of a pack, such as "12 pcs". Starts with the number of pieces, followed by their unit. */
  size?: string;
  displayPrice: number;
  originPrice: number;
  priceUnit: string;
  discountStartDate?: string;
  discountEndDate?: string;
  imageUrls: string[];
  seller?: string;
  sellerDetails?: ShopContract | null;
  sku?: string;
  skuCode?: string;
  /** A value of `ProductStatusType`, in upper or lower case. */
  status?: string;
  isBulky?: boolean;
  is1PX?: boolean;
  isAlcohol?: boolean;
  deliveryIn24Hrs?: boolean;
  /** The minimum order quantity. For fresh products sold by weight, the weight of one pack in kilograms. */
  moq?: number;
  isWeightedFresh?: boolean;
  sellInPiece?: boolean;
  installmentType?: string | null;
  isPreOrder?: boolean;
  unavailableReason?: UnavailableReason | null;
  isUltraFresh?: boolean;
  /** The first variant determines the store, the delivery zone, express delivery, and whether the product is active. */
  variants?: VariantContract[];
  totalInventory: number;
  measurements?: ProductMeasurementContract;
  shippingInfo?: ShippingInfoContract[];
  collections?: CollectionContract[];
  slabPrices?: SlabPricesContract | null;
  slabPricesWithZeroTier?: SlabPricesWithZeroTier;
  storageInformation?: string;
  expiryDays?: number | null;
  upcharge?: UpchargeContract | null;
  deliveryDescription?: DeliveryDescription | null;
  categoryIds?: string[];
  shelfNumber?: string;
  storeCode?: string;
  tovakId?: string;
};

export type PriceContract = { amount: string; currencyCode: string };
export type PriceRangeContract = { minVariantPrice: PriceContract; maxVariantPrice: PriceContract };
export type ImageContract = { id: string; originalSrc: string };

export type ProductPageInfo = {
  hasNextPage: boolean;
  hasPreviousPage: boolean;
  firstCursor?: string;
  lastCursor?: string;
  totalItems: number;
  totalItemsString: string;
};

export type ProductConnection<Product = ProductContract> = {
  products?: Product[];
  pageInfo?: ProductPageInfo;
};
export type ProductsWithCollectionId<Product = ProductContract> = ProductConnection<Product> & {
  collectionId: string;
};
export type ProductsWithCollectionIdModel = ProductsWithCollectionId;

export type ProductsByIdsConnection = {
  productsByCollectionIds?: ProductsWithCollectionIdModel[];
  productsDictionaryByIds: Record<string, ProductsWithCollectionIdModel>;
};

export enum ProductAvailability {
  available = 'available',
  outOfStock = 'outOfStock',
  notDeliverable = 'notDeliverable',
  unavailable = 'unavailable',
  notEligible = 'notEligible',
}

/**
 * The end date of the customer's licence to buy alcohol. Without a date, the customer has no licence. Functions that get no
 * `AlcoholLicence` do not check the licence.
 */
export type AlcoholLicence = { alcoholExpiryDate?: string | Date | null };

export type ProductQuantityLimit = {
  /** The product's id without its prefix. */
  productId: string;
  maxQuantityAllowed: number;
  /** Whether the limit results from the stock, not from a purchase rule. */
  limitStockExceed?: boolean;
};

export type InstallmentPlan = {
  monthlyInstallmentPeriod: number | string;
  merchantInterestRate: number;
  customerInterestRate: number;
  supplierInterestRate: number;
  currencyCode: string;
  minAmount: number;
};

export type BankInstallmentPlans = {
  bankName: string;
  bankShortName: string;
  bankLogoUrl: string;
  plans: InstallmentPlan[];
};

export type PDPRecommendationV2 = {
  list: ProductContract[];
  type: string;
  totalCount?: number;
  algorithm?: string;
  personalised?: boolean;
};

/** The page from which the product sheet was opened, for analytics. */
export type ProductDetailsModalInfo = { pageAnalytic?: PageAnalytic };

/** The parameters of the product list's screen. A link can only set `collectionId` and `collectionTitle`. */
export type ProductListParams = {
  categoryId?: string;
  subcategory?: { categoryId: string; title?: string };
  collectionId?: string;
  collectionTitle?: string;
  analytic?: PageAnalytic;
};
