import { gql } from '@apollo/client';

/** Options that add fields to a product query. All are off by default. */
export type DocumentOptions = {
  enableBrandDetails?: boolean;
  enable1PX?: boolean;
  enableSellInPiece?: boolean;
  isUnavailableReasonEnabled?: boolean;
  enableUltraFresh?: boolean;
  enableExpressDelivery?: boolean;
  enableRmsStatus?: boolean;
  isQorPointsEnabled?: boolean;
  shouldFetchDeliveryDescription?: boolean;
};

const when = (isOn: boolean | undefined, fields: string) => (isOn ? fields : '');

export const PRODUCT_FIELDS_V2 = (options: DocumentOptions = {}) => `
  id title brand
  ${when(options.enableBrandDetails, 'brandDetails { displayName flexiPageHandle logoUrl }')}
  description size displayPrice originPrice priceUnit discountEndDate discountStartDate
  imageUrls seller sku skuCode status isBulky
  ${when(options.enable1PX, 'is1PX')}
  isAlcohol deliveryIn24Hrs moq isWeightedFresh
  ${when(options.enableSellInPiece, 'sellInPiece')}
  installmentType isPreOrder
  ${when(options.isUnavailableReasonEnabled, 'unavailableReason { code message }')}
  ${when(options.enableUltraFresh, 'isUltraFresh')}
  variants {
    id sku price storeCode outsideOfDeliveryZone
    metafields { value key }
    compareAtPrice discountEndDate discountStartDate inventoryQuantity
    ${when(options.enableExpressDelivery, 'isExpressDelivery')}
    ${when(options.enableRmsStatus, 'rmsStatus')}
  }
  totalInventory
  measurements { height length width dimensionUnit weight weightUnit }
  sellerDetails { marketplaceType fulfilledByPlatform shopId shopName }
  shippingInfo {
    deliveryTimeEarliestDate deliveryTimeLatestDate deliveryTimeEarliestDays deliveryTimeLatestDays
    shippingPrice zone
  }
  collections {
    id handle title startDate endDate imageUrl type description
    ${when(options.isQorPointsEnabled, 'titleAlt displayOrder')}
    promotion {
      conditionType
      conditionDetail { rewardType rewardValue targetValue targetType }
      ${when(options.isQorPointsEnabled, 'ruleId terms skuCount maxCap')}
    }
  }
  slabPrices { slabPriceDescription slabPriceTiers { discount priceInVat quantity tier } }
  storageInformation expiryDays
  upcharge { percentage minimumThreshold }
  ${when(options.shouldFetchDeliveryDescription, 'deliveryDescription { singleLine summary popup }')}
`;

export const PAGINATION_INFO_V2 =
  'hasNextPage hasPreviousPage firstCursor lastCursor totalItems totalItemsString';

/** The variables of a query: the name of each variable, and its GraphQL type. */
type Variables = Record<string, string>;

const STORE_CODES = { storeCodes: '[String!]' };
const PAGE = { offset: 'Int', first: 'Int', ...STORE_CODES };

const shopperVariables = (options: DocumentOptions): Variables => ({
  lang: 'String',
  allowAlcohol: 'Boolean',
  isSalesCustomer: 'Boolean',
  is3P: 'Boolean',
  membershipId: 'String',
  date: 'String',
  ...(options.shouldFetchDeliveryDescription ? { isSameDayAllowedForStore: 'Boolean' } : {}),
  isExpressDeliveryStore: 'Boolean',
});

/** Builds a query for the root field `name`. Each variable is passed to the argument of the same name. */
function operation(name: string, ownVariables: Variables, options: DocumentOptions, selection: string) {
  const variables = Object.entries({ ...ownVariables, ...shopperVariables(options) });
  const declared = variables.map(([variable, type]) => `$${variable}: ${type}`).join(', ');
  const passed = variables.map(([variable]) => `${variable}: $${variable}`).join(', ');
  return `query ${name}(${declared}) { ${name}(${passed}) { ${selection} } }`;
}

const productPage = (options: DocumentOptions) =>
  `products { ${PRODUCT_FIELDS_V2(options)} } pageInfo { ${PAGINATION_INFO_V2} }`;

export const GET_PRODUCT_DETAIL_RAW_QUERY_V2 = (options: DocumentOptions = {}) =>
  operation('productById', { id: 'String!', ...STORE_CODES }, options, PRODUCT_FIELDS_V2(options));

export const GET_PRODUCT_LIST_RAW_QUERY_V2 = (options: DocumentOptions = {}) =>
  operation('products', { ids: '[String!]!', ...STORE_CODES }, options, PRODUCT_FIELDS_V2(options));

// `gql` caches parsed queries, so each combination of options is parsed only once.
export const PRODUCT_DETAIL_QUERY_V2 = (options?: DocumentOptions) =>
  gql(GET_PRODUCT_DETAIL_RAW_QUERY_V2(options));

export const PRODUCT_DETAIL_BY_IDS_QUERY_V2 = (options?: DocumentOptions) =>
  gql(GET_PRODUCT_LIST_RAW_QUERY_V2(options));

export const PRODUCTS_BY_CATEGORY_ID_V2 = (options: DocumentOptions = {}) =>
  gql(
    operation('productsByCollectionId', { ...PAGE, collectionId: 'String!' }, options, productPage(options)),
  );

export const PRODUCTS_BY_COLLECTION_IDS = (options: DocumentOptions = {}) =>
  gql(
    operation(
      'productsByCollectionIds',
      { ...PAGE, collectionIds: '[String!]!' },
      options,
      `collectionId ${productPage(options)}`,
    ),
  );

export function PRODUCTS_BY_COLLECTION_ID(options: DocumentOptions = {}) {
  const fields = PRODUCT_FIELDS_V2({ ...options, enableRmsStatus: false, enableUltraFresh: false });
  const variables = { collectionId: 'String!', ...STORE_CODES, first: 'Int!' };
  return gql(operation('productsByCollectionId', variables, options, `products { ${fields} }`));
}
