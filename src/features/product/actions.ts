import { createAction } from '@reduxjs/toolkit';
import type { RowKey } from '@/core/paging';
import type {
  BankInstallmentPlans,
  PDPRecommendationV2,
  ProductContract,
  ProductDetailsModalInfo,
  ProductPageInfo,
  ProductQuantityLimit,
} from './types';

// The product list of the open category
export const getProductListAction = createAction<{
  categoryId: string;
  refresh?: boolean;
  /** Keeps the current list visible during the reload. Reloads as many products as the list contains. */
  keepsPlace?: boolean;
}>('GET_PRODUCT_LIST');
export const setProductListAction = createAction<{
  list: ProductContract[];
  pageInfo?: ProductPageInfo;
  categoryId: string;
  hasFailed?: boolean;
  sent?: RowKey[];
}>('SET_PRODUCT_LIST');
export const resetProductListAction = createAction('RESET_PRODUCT_LIST');
export const setIsLoadingNextPageAction = createAction<boolean>('SET_IS_LOADING_NEXT_PAGE_ACTION');
export const setPriceLoadingAction = createAction<boolean>('SET_PRICE_LOADING');

// The product page
export const getProductAction = createAction<{ productId: string }>('GET_PRODUCT');
export const setProductAction = createAction<ProductContract>('SET_PRODUCT');
export const resetProductAction = createAction('RESET_PRODUCT');
export const setPreviousProductIdAction = createAction<string | undefined>('SET_PREVIOUS_PRODUCT_ID_ACTION');

// The recommendations of the product page
export const setRecommendedProductListAction = createAction<ProductContract[]>(
  'SET_RECOMMENDED_PRODUCT_LIST',
);
export const setLoadingRecommendedProductListAction = createAction<boolean>(
  'SET_LOADING_RECOMMENDED_PRODUCT_LIST',
);
export const getRecommendationPieceAction = createAction<{
  productID: string;
  page: number;
  type: string;
  expressDelivery?: boolean;
}>('GET_RECOMMENDATION_PIECE_RESULT');
export const setRecommendationBrandsList = createAction<ProductContract[]>('SET_RECOMMENDATION_BRANDS_LIST');
export const setRecommendationCategoryList = createAction<ProductContract[]>(
  'SET_RECOMMENDATION_CATEGORY_LIST',
);
export const getPDPRecommendationV2Action = createAction<{
  productId: string;
  page: number;
  isExpressMode?: boolean;
}>('GET_PDP_RECOMMENDATION_V2_RESULT');
export const setPDPRecommendationV2 = createAction<PDPRecommendationV2>('SET_PDP_RECOMMENDATION_V2');
export const clearPDPRecommendationsAction = createAction('CLEAR__PDP_RECOMMENDATIONS');

// The product sheet
export const showProductDetailsModalAction = createAction<{
  productId: string;
  info?: ProductDetailsModalInfo;
}>('SHOW_PRODUCT_DETAILS_MODAL');
export const hideProductDetailsModalAction = createAction('HIDE_PRODUCT_DETAILS_MODAL');
export const popProductDetailsModalAction = createAction('POP_PRODUCT_DETAILS_MODAL');
/**
 * Dispatched when the product sheet has closed. Clears the ids of the sheet's products, so that the same product can be opened
 * again.
 */
export const handleProductDetailsModalIsHiddenAction = createAction('HANDLE_PRODUCT_DETAILS_MODAL_IS_HIDDEN');
/**
 * Hides the product sheet because another page opens. The sheet reopens when the customer goes back to the screen with the
 * navigation key `under`.
 */
export const coverProductDetailsModalAction = createAction<{ under?: string }>('COVER_PRODUCT_DETAILS_MODAL');
/**
 * Reports that another screen is visible. `from` and `to` are the screens' navigation keys. If the customer chose the screen
 * directly, such as with a tab, `isChosen` is true, and the screen's product sheet does not reopen.
 */
export const changeScreenInFrontAction = createAction<{ from?: string; to: string; isChosen: boolean }>(
  'CHANGE_SCREEN_IN_FRONT',
);
export const setPrevRouteProductDetailsModalAction = createAction<string | undefined>(
  'SET_PREV_ROUTE_PRODUCT_DETAILS_MODAL',
);
export const resetPrevRouteProductDetailsModalAction = createAction('RESET_SHOW_PRODUCT_DETAILS_MODAL');
/** Records whether the quantity sheet of a product card is open. */
export const oldProductDetailsModalAction = createAction<boolean>('OLD_PRODUCT_DETAILS_MODAL');

// Quantity limits
export const setProductQuantityLimitList = createAction<ProductQuantityLimit[]>(
  'SET_PRODUCT_QUANTITY_LIMIT_LIST',
);
export const setProductQuantityLimitItem = createAction<ProductQuantityLimit>(
  'SET_PRODUCT_QUANTITY_LIMIT_ITEM',
);

// Instalments
export const getInstallmentPlansAction = createAction('GET_INSTALLMENT_PLANS_ACTION');
export const setInstallmentPlansLoading = createAction<boolean>('SET_INSTALLMENT_PLANS_LOADING_ACTION');
export const setInstallmentPlansAction = createAction<BankInstallmentPlans[]>('SET_INSTALLMENT_PLANS_ACTION');
