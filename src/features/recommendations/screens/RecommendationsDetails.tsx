import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { ownValue } from '@/core/ownValue';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountCustomerId } from '@/features/account/selectors';
import { rankingOf } from '@/features/content/carousels/carouselAnalytics';
import { useDelivery } from '@/features/content/carousels/carouselProducts';
import type { ProductPress } from '@/features/product/components/ProductsList';
import { openProduct } from '@/features/product/openProduct';
import {
  getCurrentPageName,
  getPageNameFromRecommendationDetail,
} from '@/features/product/productUtils/pageNames';
import { trackProductClick } from '@/features/product/trackProductClick';
import { setSelectedRecommendatioTypeAction } from '@/features/search/actions';
import type { ScreenProps } from '@/navigation/types';
import { ModulePageType } from '@/tracking/pages';
import * as api from '../api';
import { CAROUSEL_KINDS, type CarouselKind, kindOf } from '../components/kinds';
import { type RecommendationListParams, RecommendationDetailType as Type } from '../types';
import { PagedProducts } from './PagedProducts';

function fetchPage(type: Type, page: number, isExpressMode: boolean, productId = '') {
  switch (type) {
    case Type.BRANDS:
    case Type.CATEGORIES:
      return api.getPDPBrandCategoryRecommendationProducts({
        page,
        type,
        productID: productId,
        expressDelivery: isExpressMode,
      });
    case Type.BOUGHTTOGETHER:
      return api.getPDPRecommendationProducts({ page, productId, isExpressMode });
    case Type.TOPPICKS:
      return api.getTopPicksRecommendationProducts(page, isExpressMode, api.PATIENT);
    case Type.FRESHFOOD:
      return api.getFreshFoodRecommendationProducts(page, isExpressMode);
    default:
      return api.getHomeRecommendationProducts(
        page,
        type === Type.BASKET_RECOMMENDATION,
        isExpressMode,
        api.PATIENT,
      );
  }
}

/**
 * The screen with a full recommendation list, which "See all" on a carousel opens. The screen also loads the first page,
 * because the Redux store may not contain the carousel's products.
 */
export function RecommendationsDetails({
  route,
  defaultType = Type.HOME,
}: ScreenProps & { defaultType?: Type }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const {
    type = defaultType,
    productId,
    isDiversifyResult,
    ...params
  }: RecommendationListParams = route.params ?? {};
  const { storeCodes, isExpressDeliveryStore } = useDelivery();
  const customerId = useAppSelector(selectAccountCustomerId);
  const kind = ownValue(CAROUSEL_KINDS, type) && kindOf(type as CarouselKind);
  const sourceEvent = params.sourceEvent ?? kind?.sourceEvent;
  const title = params.title ?? (kind?.title && t(kind.title));
  const carouselName = params.analyticsName ?? title;

  useEffect(() => {
    dispatch(setSelectedRecommendatioTypeAction(type));
    return () => void dispatch(setSelectedRecommendatioTypeAction(''));
  }, [dispatch, type]);

  async function loadPage(page: number) {
    const { products, totalCount, ids } = await fetchPage(type, page, isExpressDeliveryStore, productId);
    return { rows: products, sent: ids, hasMore: page * api.RECOMMENDATION_PAGE_SIZE < totalCount };
  }

  const analytic = {
    currentPage: type === Type.TOPPICKS ? ModulePageType.TopPicksHomePage : route.name,
    currentId: '',
    prevLastPage: route.name,
    module: ModulePageType.RecommendationList,
    sourceEvent,
    carouselName,
    isDiversifyResult,
    parentPDPItemID: productId,
  };

  function onProductPress({ product, position: indexClicked, triggerType }: ProductPress) {
    const productParams = { product: { id: product.id }, position: indexClicked + 1, indexClicked };
    const info = { pageAnalytic: { ...analytic, productParams }, ...rankingOf(product) };
    openProduct({ id: product.id, product, info });
    trackProductClick(product, {
      sourceEvent,
      pageName: getPageNameFromRecommendationDetail(
        getCurrentPageName(route.name) ?? route.name,
        sourceEvent,
      ),
      carouselName,
      indexClicked,
      triggerType,
      isDiversifyResult,
      parentPdpItemId: productId,
    });
  }

  return (
    <PagedProducts
      listKey={[type, productId, storeCodes, isExpressDeliveryStore, customerId]}
      open={() => loadPage}
      {...{ title, analytic, onProductPress }}
    />
  );
}

export const FreshListPage = (screen: ScreenProps) => (
  <RecommendationsDetails {...screen} defaultType={Type.FRESHFOOD} />
);
