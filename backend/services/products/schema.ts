/** The GraphQL types for the result of `presentProduct`. */
export const productTypes = `
  type CatalogueBrand { displayName: String, flexiPageHandle: String, logoUrl: String }
  type CatalogueUnavailableReason { code: String!, message: String! }
  type CatalogueMetafield { key: String!, value: String! }
  type CatalogueVariant {
    id: String!, sku: String!, price: Float!, compareAtPrice: Float, storeCode: String!, outsideOfDeliveryZone: Boolean!
    metafields: [CatalogueMetafield!]!, discountStartDate: String, discountEndDate: String, inventoryQuantity: Int!
    isExpressDelivery: Boolean!, rmsStatus: String
  }
  type CatalogueMeasurements { height: Float, length: Float, width: Float, dimensionUnit: String, weight: Float, weightUnit: String }
  type CatalogueSeller { marketplaceType: String, fulfilledByPlatform: String, shopId: Int!, shopName: String! }
  type CatalogueShipping {
    zone: String!, shippingPrice: Float, deliveryTimeEarliestDays: Int, deliveryTimeLatestDays: Int
    deliveryTimeEarliestDate: String, deliveryTimeLatestDate: String
  }
  type CatalogueCondition { rewardType: String!, rewardValue: Float!, targetValue: Float!, targetType: String! }
  type CataloguePromotion {
    conditionType: String!, conditionDetail: CatalogueCondition!, ruleId: String, terms: String, skuCount: Int, maxCap: Float
  }
  type CatalogueCollection {
    id: String!, handle: String!, title: String!, titleAlt: String, displayOrder: Int, type: String!
    startDate: String, endDate: String, imageUrl: String, description: String, promotion: CataloguePromotion
  }
  type CatalogueSlabTier { tier: Int!, quantity: Float!, priceInVat: Float!, discount: Float! }
  type CatalogueSlabPrices { slabPriceDescription: String, slabPriceTiers: [CatalogueSlabTier!]! }
  type CatalogueUpcharge { percentage: Float!, minimumThreshold: Float! }
  type CatalogueDelivery { singleLine: String, summary: String, popup: String }
  type CatalogueProduct {
    id: String!, sku: String!, skuCode: String, tovakId: String, title: String!, description: String, size: String
    brand: String, brandDetails: CatalogueBrand, imageUrls: [String!]!, status: String!
    displayPrice: Float!, originPrice: Float!, priceUnit: String!, discountStartDate: String, discountEndDate: String
    slabPrices: CatalogueSlabPrices, upcharge: CatalogueUpcharge, installmentType: String, moq: Float
    isBulky: Boolean, is1PX: Boolean, isAlcohol: Boolean, isPreOrder: Boolean, isUltraFresh: Boolean
    isWeightedFresh: Boolean, sellInPiece: Boolean, unavailableReason: CatalogueUnavailableReason
    seller: String, sellerDetails: CatalogueSeller, variants: [CatalogueVariant!]!, totalInventory: Int
    deliveryIn24Hrs: Boolean, deliveryDescription: CatalogueDelivery, shippingInfo: [CatalogueShipping!]
    measurements: CatalogueMeasurements, storageInformation: String, expiryDays: Int, collections: [CatalogueCollection!]!
  }
`;

const SHOPPER = `
  storeCodes: [String!], lang: String, allowAlcohol: Boolean, isSalesCustomer: Boolean, is3P: Boolean
  membershipId: String, date: String, isSameDayAllowedForStore: Boolean, isExpressDeliveryStore: Boolean
`;

export const productQueries = `
  type CataloguePageInfo {
    hasNextPage: Boolean!, hasPreviousPage: Boolean!, firstCursor: String, lastCursor: String
    totalItems: Int!, totalItemsString: String!
  }
  type CataloguePage { collectionId: String!, products: [CatalogueProduct!]!, pageInfo: CataloguePageInfo! }
  extend type Query {
    productById(id: String!, ${SHOPPER}): CatalogueProduct
    products(ids: [String!]!, ${SHOPPER}): [CatalogueProduct!]!
    productsByCollectionId(collectionId: String!, offset: Int, first: Int, ${SHOPPER}): CataloguePage!
    productsByCollectionIds(collectionIds: [String!]!, offset: Int, first: Int, ${SHOPPER}): [CataloguePage!]!
  }
`;
