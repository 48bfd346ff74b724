import type { DocumentOptions } from './documents/productService';

// The product service's methods take positional arguments, in a different order for each method. The functions in this file
// convert these arguments to a request.

export const COLLECTION_PAGE_SIZE = 100;

export type ProductRequest = {
  options: DocumentOptions;
  variables: { isSalesCustomer?: boolean; [name: string]: unknown };
};

export const detailRequest = (
  storeCodes?: string[],
  lang?: string,
  isSalesCustomer?: boolean,
  is3P?: boolean,
  enableRmsStatus?: boolean,
  membershipId?: string,
  shouldFetchDeliveryDescription?: boolean,
  isSameDayAllowedForStore?: boolean,
  isQorPointsEnabled?: boolean,
  date?: string,
  isUnavailableReasonEnabled?: boolean,
  isExpressDeliveryStore?: boolean,
): ProductRequest => ({
  options: {
    enableRmsStatus,
    shouldFetchDeliveryDescription,
    isQorPointsEnabled,
    isUnavailableReasonEnabled,
  },
  variables: {
    storeCodes,
    lang,
    isSalesCustomer,
    is3P,
    membershipId,
    isSameDayAllowedForStore,
    date,
    isExpressDeliveryStore,
  },
});

export const listRequest = (
  storeCodes?: string[],
  lang?: string,
  isSalesCustomer?: boolean,
  enableRmsStatus?: boolean,
  is3P?: boolean,
  membershipId?: string,
  shouldFetchDeliveryDescription?: boolean,
  isSameDayAllowedForStore?: boolean,
  date?: string,
  isQorPointsEnabled?: boolean,
  isUnavailableReasonEnabled?: boolean,
  isExpressDeliveryStore?: boolean,
) =>
  detailRequest(
    storeCodes,
    lang,
    isSalesCustomer,
    is3P,
    enableRmsStatus,
    membershipId,
    shouldFetchDeliveryDescription,
    isSameDayAllowedForStore,
    isQorPointsEnabled,
    date,
    isUnavailableReasonEnabled,
    isExpressDeliveryStore,
  );

export const collectionRequest = (
  storeCodes?: string[],
  first = COLLECTION_PAGE_SIZE,
  offset?: string,
  lang?: string,
  isSalesCustomer?: boolean,
  is3P?: boolean,
  enableRmsStatus?: boolean,
  membershipId?: string,
  shouldFetchDeliveryDescription?: boolean,
  isSameDayAllowedForStore?: boolean,
  date?: string,
  isUnavailableReasonEnabled?: boolean,
  isExpressDeliveryStore?: boolean,
): ProductRequest => ({
  options: { enableRmsStatus, shouldFetchDeliveryDescription, isUnavailableReasonEnabled },
  variables: {
    storeCodes,
    first,
    offset: offset ? Number(offset) : null,
    lang,
    isSalesCustomer,
    is3P,
    membershipId,
    isSameDayAllowedForStore,
    date,
    isExpressDeliveryStore,
  },
});

export type DetailArguments = Parameters<typeof detailRequest>;
export type ListArguments = Parameters<typeof listRequest>;
export type CollectionArguments = Parameters<typeof collectionRequest>;

export type CollectionRequest = {
  collectionId: string;
  storeCodes: string[];
  limit?: number;
  locale?: string;
  is3pOwnfleetEnabled?: boolean;
  isSalesCustomer?: boolean;
  allowAlcohol?: boolean;
  is3P?: boolean;
  isSameDayAllowedForStore?: boolean;
  isUnavailableReasonEnabled?: boolean;
  shouldFetchDeliveryDescription?: boolean;
  membershipId?: string;
  date?: string;
  isExpressDeliveryStore?: boolean;
};
