/*
 * Loads the recommendations of the product page into the Redux store and describes them as
 * carousels. The loading hook dispatches the requests; the other functions read the results from
 * the current product state and return no copies of their own to keep in step. One shared order
 * decides how the carousels are numbered for analytics, and a feature flag decides whether brand
 * and category recommendations are requested at all.
 */
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { RECOMMENDATIONS_PIECE_FLAG } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { selectMultiStoreStoreCodesAsString } from '@/features/location/selectors';
import {
  clearPDPRecommendationsAction,
  getPDPRecommendationV2Action,
  getRecommendationPieceAction,
} from '@/features/product/actions';
import { selectProductCurrent, selectProductDetailsModalVisible } from '@/features/product/selectors';
import type { ProductContract } from '@/features/product/types';
import { RecommendationCarouselType } from '@/features/product/types';
import { RecommendationDetailType } from '@/features/recommendations/types';
import { SOURCE_EVENTS } from '@/tracking/events';
import type { PageHost } from '../pageHost';
import { useIsRevamp } from './layoutHooks';
import { useWhileInFront } from './useWhileInFront';

const {
  SIMILAR_PRODUCT_FROM_SAME_BRAND: SAME_BRAND,
  OTHER_SIMILAR_PRODUCT: SIMILAR,
  MIGHT_ALSO_LIKE,
  BOUGHT_TOGATHER,
} = RecommendationCarouselType;

/**
 * Returns nothing: the results arrive through the store. The host supplies the product ID and
 * tells whether this page is a popup.
 */
export function usePDPRecommendations(host: PageHost) {
  const { dispatch, getState } = useStore<RootState>();
  const hasPieces = useFeatureToggle(RECOMMENDATIONS_PIECE_FLAG);
  const isExpressMode = useAppSelector(selectIsExpressMode);
  const productId = getProductIdWithoutPrefix(host.productId);
  // If a product sheet opens on top of this screen, the sheet's recommendations replace the screen's recommendations in the
  // Redux store. So the screen loads its recommendations again after the sheet has closed.
  const isUnderSheet = useAppSelector((state) => !host.isPopup && selectProductDetailsModalVisible(state));
  // Loads the recommendations again when the stores that deliver to the customer change, for example when these stores load
  // after a link has opened the page.
  const storeCodes = useAppSelector(selectMultiStoreStoreCodesAsString);

  useWhileInFront(host, [productId, hasPieces, isExpressMode, isUnderSheet, storeCodes], () => {
    // Without a product ID there is nothing to request, and a screen under a sheet must not
    // overwrite the sheet's recommendations.
    if (!productId || isUnderSheet) return;
    // Recommendations for the same product stay visible until the new ones have loaded.
    if (selectProductCurrent(getState()).recommendedFor !== productId)
      dispatch(clearPDPRecommendationsAction());
    // Brands and categories are separate requests and fill the SAME_BRAND and SIMILAR carousels.
    if (hasPieces)
      for (const type of [RecommendationDetailType.BRANDS, RecommendationDetailType.CATEGORIES])
        dispatch(
          getRecommendationPieceAction({
            productID: productId,
            page: 1,
            type,
            expressDelivery: isExpressMode,
          }),
        );
    // Sent with or without the flag, because the BOUGHT_TOGATHER and MIGHT_ALSO_LIKE carousels
    // both take their products from this result.
    dispatch(getPDPRecommendationV2Action({ productId, page: 1, isExpressMode }));
  });
}

export type RecommendationCarousel = {
  title: string;
  sourceEventAnayltics: string;
  data: ProductContract[];
  /**
   * Comes from the store and not from the length of data, as only the first page is requested
   * above.
   */
  totalCount?: number;
  algorithm?: string;
  personalised?: boolean;
};

/**
 * Returns the order in which analytics numbers the carousels. The old product page also displays the carousels in this order.
 */
export function useCarouselOrder() {
  const isRevamp = useIsRevamp();
  const hasPieces = useFeatureToggle(RECOMMENDATIONS_PIECE_FLAG);
  // Both flags are read before this return so that the hooks run on every render. No order
  // contains both MIGHT_ALSO_LIKE and BOUGHT_TOGATHER, which would show the same list twice.
  if (isRevamp) return [SAME_BRAND, BOUGHT_TOGATHER, SIMILAR];
  return hasPieces ? [SAME_BRAND, SIMILAR, BOUGHT_TOGATHER] : [MIGHT_ALSO_LIKE, BOUGHT_TOGATHER];
}

/**
 * Gives code outside React the products of a carousel. The mapping from type to list must match
 * the data fields in usePDPRecommendationCarousels, or the two would disagree about what a
 * carousel contains.
 */
export function selectCarouselProducts(state: RootState, type: RecommendationCarouselType) {
  const { recommendationBrands, recommendationCategory, pdpRecommendationV2 } = selectProductCurrent(state);
  if (type === SAME_BRAND) return recommendationBrands;
  return type === SIMILAR ? recommendationCategory : pdpRecommendationV2.list;
}

export function usePDPRecommendationCarousels({ productBrand }: { productBrand?: string | null }) {
  const { t } = useTranslation();
  const current = useAppSelector(selectProductCurrent);
  const order = useCarouselOrder();
  const { list, totalCount, algorithm = '', personalised } = current.pdpRecommendationV2;

  // Describes all four carousels, whether or not the current order includes them. The Record type
  // makes the compiler demand an entry for each new carousel type.
  const recommendationCarouselsData: Record<RecommendationCarouselType, RecommendationCarousel> = {
    [BOUGHT_TOGATHER]: {
      title: t('product.label.customersWhoBoughtThisAlsoBought'),
      sourceEventAnayltics: SOURCE_EVENTS.PDP_BOUGHT_TOGETHER_CAROUSEL,
      data: list,
      totalCount,
      algorithm,
      personalised,
    },
    [SAME_BRAND]: {
      title: `${t('product.label.similarProductFromSameBrand')} ${productBrand ?? ''}`,
      sourceEventAnayltics: SOURCE_EVENTS.PDP_BRAND_RECOMMENDATIONS_CAROUSEL,
      data: current.recommendationBrands,
      totalCount: current.pdpBrandRecommendationCount,
      personalised: current.isPersonalisedBrand,
    },
    [SIMILAR]: {
      title: t('product.label.otherSimilarProduct'),
      sourceEventAnayltics: SOURCE_EVENTS.PDP_CATEGORY_RECOMMENDATIONS_CAROUSEL,
      data: current.recommendationCategory,
      totalCount: current.pdpCategoryRecommendationCount,
      personalised: current.isPersonalisedCategory,
    },
    [MIGHT_ALSO_LIKE]: {
      title: t('product.label.mightAlsoLike'),
      sourceEventAnayltics: SOURCE_EVENTS.PDP_RECOMMENDATIONS_CAROUSEL,
      data: list,
      totalCount: current.pdpRecommendationCount,
    },
  };
  // Counts only carousels with products, so the numbers have no gaps. With the order SAME_BRAND,
  // SIMILAR, BOUGHT_TOGATHER and no products of the same brand, SIMILAR gets 0 and BOUGHT_TOGATHER
  // gets 1. A carousel that is empty or not in the order gets -1.
  const getRecommendationCarouselIndex = (type: RecommendationCarouselType) =>
    order.filter((shown) => recommendationCarouselsData[shown].data.length > 0).indexOf(type);

  return { recommendationCarouselsData, getRecommendationCarouselIndex };
}
