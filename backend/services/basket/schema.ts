/** The GraphQL types for a line of the basket or of a favourite list. */
export const lineTypes = `
  type LinePromotion { unitPriceAfterPromotion: Float, discountAmount: Float, expectedPromotedPrice: Float }
  type ProductBadge { name: String!, handle: String! }
  type ProductWithVariantsOutput {
    id: String!, sku: String!, skuCode: String, title: String!, brand: String, description: String, size: String
    imageUrls: [String!]!, status: String!, categoryIds: [String!], shelfNumber: String, badges: [ProductBadge!]
    quantitySetByUser: Float, promotedPrice: Float, promotion: LinePromotion
    displayPrice: Float!, originPrice: Float!, priceUnit: String!, discountStartDate: String, discountEndDate: String
    weightedFreshPricePerUnit: Float, moq: Float
    upchargePercentage: Float, upchargeMinimumThreshold: Float, isUpchargeApplied: Boolean
    isBulky: Boolean, is1PX: Boolean, isPreOrder: Boolean, isWeightedFresh: Boolean, isAlcohol: Boolean
    seller: String, sellerDetails: CatalogueSeller, variants: [CatalogueVariant!]!, totalInventory: Int
    measurements: CatalogueMeasurements, shippingInfo: [CatalogueShipping!], unavailableReason: CatalogueUnavailableReason
    customAttributesForShopifyCheckoutFE: [CatalogueMetafield!], metafields: [CatalogueMetafield!]
  }
`;

export const basketSchema = `
  type PointsEstimate { ruleId: String, ruleName: String, points: Float, campaignName: String, campaignNameTh: String, is3P: Boolean }
  type AdvancedPromotion { simplePromotionId: String, complexPromotionId: String, description: String }
  type ShippingRange { from: Float!, to: Float!, value: Float! }
  type ShippingRule { shippingRanges: [ShippingRange!]!, minimumBasket: Float! }
  type ShopPrice {
    shopId: String!, subtotal: Float!, shippingFee: Float!, is3PSeller: Boolean!, shopName: String!
    marketplaceType: String, dropShippingCarrier: String
  }
  type Prices {
    totalDisplayPricePostVoucher: Float!, totalFinalPriceToPay: Float!, shippingFee: Float!, shippingFee3P: Float!
    totalOriginalPrice: Float!, roundedDiscountAmount: Float!, roundedVoucherDiscountAmount: Float!, priceBreakdown: [ShopPrice!]!
  }
  type VoucherResponse { hasError: Boolean!, code: String!, message: String! }
  type LoyaltyResponseDetails { code: String, value: Float, referenceId: String, remainingPoints: Float }
  type BasketWithPrices {
    id: String!, deviceId: String, shopifyId: String, isTovakUser: Boolean
    basketItems: [ProductWithVariantsOutput!]!, unavailableItems: [ProductWithVariantsOutput!]!
    loyaltyPoints: Float, availableLoyaltyPoints: Float, loyaltyResponseDetails: LoyaltyResponseDetails
    estimatedPointsReceive: Float, estimatedPointsDetails: [PointsEstimate!], advancedPromotions: [AdvancedPromotion!]
    voucherId: String, error: VoucherResponse, prices: Prices!
    minimumSpend: Float, freeShippingValue: Float, shippingFee: Float, shippingRule: ShippingRule
  }
  type StoreCodeUpdate { status: String!, message: String! }
  type VariantInventory { id: String!, inventoryQuantity: Int! }
  input BasketItemInput { productId: String!, quantity: Float! }

  extend type Query {
    getShopifyProductVariantsInventory(accessToken: String!, productVariantsIds: [String!]!): [VariantInventory!]!
  }
  extend type Mutation {
    basketUpdateV4(
      deviceId: String, accessToken: String!, basketItems: [BasketItemInput!]!, voucherId: String, loyaltyPoints: Float
      storeCode: String!, storeCodes: [String!], lang: String!, zipCode: String, subDistrict: String, accessTradeClickId: String
    ): BasketWithPrices
    addItemsFromFavoriteListV4(
      accessToken: String!, favoriteListId: String!, storeCode: String!, storeCodes: [String!], zipCode: String, subDistrict: String
    ): BasketWithPrices
    updateBasketStoreCode(zipCode: String!, subDistrict: String!): StoreCodeUpdate!
  }
`;
