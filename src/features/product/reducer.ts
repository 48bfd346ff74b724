import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { assign } from '@/core/assign';
import type { RowKey } from '@/core/paging';
import * as recommendations from '@/features/recommendations/actions';
import * as actions from './actions';
import type {
  BankInstallmentPlans,
  PDPRecommendationV2,
  ProductContract,
  ProductDetailsModalInfo,
  ProductPageInfo,
  ProductQuantityLimit,
} from './types';

const LATEST_PRODUCTS_COUNT = 5;

type ProductListState = {
  list: ProductContract[];
  categoryId: string;
  isLoadingNextPage: boolean;
  /** Whether the last request for a page of the list failed. */
  hasFailed?: boolean;
  /** Whether the first page is loading. */
  isRefreshing?: boolean;
  /** The keys of all products that the service has sent for this list, including products that the app hides. */
  sent?: RowKey[];
  /** Whether the basket (not this list) is reloading its prices. */
  priceLoading: boolean;
  pageInfo?: ProductPageInfo;
};

const emptyList: ProductListState = {
  list: [],
  categoryId: '',
  isLoadingNextPage: false,
  priceLoading: false,
};

const data = createReducer(emptyList, (builder) =>
  builder
    .addCase(actions.getProductListAction, (state, { payload }) => {
      state.hasFailed = false;
      state.isRefreshing ||= !!payload.refresh && !payload.keepsPlace;
    })
    .addCase(actions.setProductListAction, (state, { payload }) => {
      Object.assign(state, { isRefreshing: false }, payload);
    })
    .addCase(actions.resetProductListAction, () => emptyList)
    .addCase(actions.setIsLoadingNextPageAction, assign('isLoadingNextPage'))
    .addCase(actions.setPriceLoadingAction, assign('priceLoading')),
);

type CoveredSheet = {
  under: string;
  above?: string;
  productIdsStack: string[];
  info?: ProductDetailsModalInfo;
};

type CurrentProductState = {
  /** Empty until a product is opened. */
  product: Partial<ProductContract>;
  recommendedList: ProductContract[];
  /** Whether `recommendedList` is loading. */
  loading: boolean;
  recommendationBrands: ProductContract[];
  recommendationCategory: ProductContract[];
  isPersonalisedBrand: boolean;
  isPersonalisedCategory: boolean;
  pdpRecommendationV2: PDPRecommendationV2;
  /** The id of the product that the recommendations belong to. */
  recommendedFor?: string;
  pdpRecommendationCount: number;
  pdpBrandRecommendationCount: number;
  pdpCategoryRecommendationCount: number;
  /** The state of the product sheet. `productIdsStack` and `latestProducts` start with the most recent product. */
  productDetailsModal: {
    visible: boolean;
    productIdsStack: string[];
    latestProducts: ProductContract[];
    info?: ProductDetailsModalInfo;
    /**
     * Sheets that are hidden because a page has opened on top of them. `under` is the screen below the sheet, `above` is the
     * page on top of the sheet. A sheet reopens when the customer goes back from `above` to `under`.
     */
    covered: CoveredSheet[];
  };
  oldProductDetailsModal: { visible: boolean };
  previousProductId?: string;
};

const nothingOpen: CurrentProductState = {
  product: {},
  recommendedList: [],
  loading: false,
  recommendationBrands: [],
  recommendationCategory: [],
  isPersonalisedBrand: false,
  isPersonalisedCategory: false,
  pdpRecommendationV2: { list: [], type: '' },
  pdpRecommendationCount: 0,
  pdpBrandRecommendationCount: 0,
  pdpCategoryRecommendationCount: 0,
  productDetailsModal: { visible: false, productIdsStack: [], latestProducts: [], covered: [] },
  oldProductDetailsModal: { visible: false },
};

type Sheet = CurrentProductState['productDetailsModal'];

function cover(sheet: Sheet, under: string, above?: string) {
  const { productIdsStack, info } = sheet;
  sheet.covered.push({ under, above, productIdsStack, info });
  Object.assign(sheet, { visible: false, productIdsStack: [] });
}

function reopen(sheet: Sheet, { productIdsStack, info }: CoveredSheet) {
  Object.assign(sheet, { visible: true, productIdsStack, info });
}

type ScreenChange = ReturnType<typeof actions.changeScreenInFrontAction>['payload'];

function followScreens(sheet: Sheet, { from, to, isChosen }: ScreenChange) {
  // A link or a push notification can open a page while the sheet is open. The sheet is then hidden until the customer goes
  // back from that page.
  if (sheet.visible && from) return cover(sheet, from, to);
  const last = sheet.covered.at(-1);
  if (last && !last.above && last.under !== to) last.above = to;
  const place = sheet.covered.findLastIndex(({ under }) => under === to);
  if (place < 0) return;
  const [returning] = sheet.covered.splice(place);
  if (returning && returning.above === from && !isChosen) reopen(sheet, returning);
}

const current = createReducer(nothingOpen, (builder) =>
  builder
    .addCase(actions.setProductAction, (state, { payload }) => {
      const sheet = state.productDetailsModal;
      const others = sheet.latestProducts.filter(({ id }) => id !== payload.id);
      state.product = payload;
      sheet.latestProducts = [payload, ...others].slice(0, LATEST_PRODUCTS_COUNT);
    })
    // The next two actions are never dispatched.
    .addCase(actions.resetProductAction, () => nothingOpen)
    .addCase(actions.setPreviousProductIdAction, assign('previousProductId'))
    // The next two actions are only dispatched in `src/unused/product`. The product page uses the recommendations from
    // `setPDPRecommendationV2`.
    .addCase(actions.setRecommendedProductListAction, assign('recommendedList'))
    .addCase(actions.setLoadingRecommendedProductListAction, assign('loading'))
    .addCase(actions.setRecommendationBrandsList, assign('recommendationBrands'))
    .addCase(actions.setRecommendationCategoryList, assign('recommendationCategory'))
    .addCase(actions.setPDPRecommendationV2, assign('pdpRecommendationV2'))
    .addCase(recommendations.setPersonalisedBrandAction, assign('isPersonalisedBrand'))
    .addCase(recommendations.setPersonalisedCategoryAction, assign('isPersonalisedCategory'))
    // This action is never dispatched, because `setPDPRecommendationV2` contains the number of recommendations.
    .addCase(recommendations.setPDPRecommendationCountAction, assign('pdpRecommendationCount'))
    .addCase(recommendations.setPDPBrandRecommendationCountAction, assign('pdpBrandRecommendationCount'))
    .addCase(
      recommendations.setPDPCategoryRecommendationCountAction,
      assign('pdpCategoryRecommendationCount'),
    )
    .addCase(actions.getPDPRecommendationV2Action, (state, { payload }) => {
      state.recommendedFor = payload.productId;
    })
    .addCase(actions.clearPDPRecommendationsAction, (state) => {
      state.recommendationBrands = [];
      state.recommendationCategory = [];
      state.pdpRecommendationV2 = { list: [], type: '', totalCount: 0 };
    })
    .addCase(actions.oldProductDetailsModalAction, (state, { payload }) => {
      state.oldProductDetailsModal.visible = payload;
    })
    .addCase(actions.showProductDetailsModalAction, ({ productDetailsModal: sheet }, { payload }) => {
      if (sheet.productIdsStack[0] === payload.productId) return;
      sheet.productIdsStack.unshift(payload.productId);
      Object.assign(sheet, { visible: true, info: payload.info });
    })
    .addCase(actions.popProductDetailsModalAction, ({ productDetailsModal: sheet }) => {
      sheet.productIdsStack.shift();
    })
    .addCase(actions.coverProductDetailsModalAction, ({ productDetailsModal: sheet }, { payload }) => {
      if (payload.under) cover(sheet, payload.under);
      else sheet.visible = false;
    })
    .addCase(actions.changeScreenInFrontAction, ({ productDetailsModal: sheet }, { payload }) =>
      followScreens(sheet, payload),
    )
    .addCase(actions.hideProductDetailsModalAction, ({ productDetailsModal: sheet }) => {
      sheet.visible = false;
    })
    .addCase(actions.handleProductDetailsModalIsHiddenAction, ({ productDetailsModal: sheet }) => {
      sheet.visible = false;
      sheet.productIdsStack = [];
    }),
);

const productsQuantityLimitList = createReducer({ list: [] as ProductQuantityLimit[] }, (builder) =>
  builder
    .addCase(actions.setProductQuantityLimitList, assign('list'))
    .addCase(actions.setProductQuantityLimitItem, (state, { payload }) => {
      state.list = [...state.list.filter(({ productId }) => productId !== payload.productId), payload];
    }),
);

const installment = createReducer({ plansList: [] as BankInstallmentPlans[], loading: false }, (builder) =>
  builder
    .addCase(actions.setInstallmentPlansAction, assign('plansList'))
    .addCase(actions.setInstallmentPlansLoading, assign('loading')),
);

/** The screen to return to when the product sheet closes. */
type ReturnRoute = { previousScreenName?: string };

function forgetReturnRoute(state: ReturnRoute) {
  state.previousScreenName = undefined;
}

const prevRoute = createReducer<ReturnRoute>({}, (builder) =>
  builder
    .addCase(actions.setPrevRouteProductDetailsModalAction, assign('previousScreenName'))
    // This action is never dispatched.
    .addCase(actions.resetPrevRouteProductDetailsModalAction, forgetReturnRoute)
    .addCase(actions.hideProductDetailsModalAction, forgetReturnRoute)
    .addCase(actions.handleProductDetailsModalIsHiddenAction, forgetReturnRoute),
);

export const productReducer = combineReducers({
  data,
  current,
  productsQuantityLimitList,
  installment,
  prevRoute,
});
