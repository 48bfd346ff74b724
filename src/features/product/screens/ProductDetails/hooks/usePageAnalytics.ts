import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { useAppSelector } from '@/core/storeHooks';
import { afterNextFrame } from '@/core/whenIdle';
import { selectMultiStoreStores } from '@/features/location/selectors';
import { useOpensInSheet } from '@/features/product/hooks/sheetHooks';
import type { ProductContract } from '@/features/product/types';
import { Routes } from '@/navigation/routes';
import { trackEventAction, trackPageViewEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import type { PageAnalytic } from '@/tracking/types';
import type { Opening } from '../types';

const isSameProduct = (one: string, other: string) =>
  getProductIdWithoutPrefix(one) === getProductIdWithoutPrefix(other);

function openedFromOutside(bareId: string): PageAnalytic {
  const id = PRODUCT_ID_PREFIX + bareId;
  return {
    currentPage: Routes.Shopping,
    currentId: id,
    prevLastPage: Routes.Shopping,
    module: ModulePageType.DeepLink,
    moduleSource: ModulePageType.PDP,
    productParams: { product: { id } },
  };
}

function pageView(record: PageAnalytic, productId: string, product: ProductContract) {
  const keepsId =
    record.currentPage !== Routes.ProductDetails || record.module === ModulePageType.RecommendationList;
  return trackPageViewEventAction({
    ...record,
    currentPage: Routes.ProductDetails,
    currentId: keepsId ? record.currentId : productId,
    productParams: { ...record.productParams, product: { ...record.productParams?.product, ...product } },
  });
}

/** Reports the page view after the page has rendered. Returns the analytics data that the page's later events use. */
export function usePageAnalytics({ productId, pageAnalytic, source }: Opening, product?: ProductContract) {
  const dispatch = useDispatch();
  const stores = useAppSelector(selectMultiStoreStores);
  const [first] = useState(pageAnalytic);
  const given = useOpensInSheet() ? pageAnalytic : first;
  // Whether a link or a push notification opened the page. In both cases, the id has no prefix and there is no analytics data.
  const isFromOutside = !productId.startsWith(PRODUCT_ID_PREFIX) && Object.keys(given ?? {}).length === 0;
  const record = isFromOutside ? openedFromOutside(productId) : given;

  const recordedId = record?.productParams?.product?.id;
  const isShown = !!product && !!recordedId && isSameProduct(product.id, recordedId);
  const reportView = useEffectEvent(() => {
    if (record && product) dispatch(pageView(record, productId, product));
  });
  // Reports another page view when the stores that deliver to the customer change.
  const reportedStores = useRef<typeof stores>(null);
  useEffect(() => {
    if (!isShown || reportedStores.current === stores) return;
    return afterNextFrame(() => {
      reportedStores.current = stores;
      reportView();
    });
  }, [stores, isShown]);

  const hasReportedOpening = useRef(false);
  useEffect(() => {
    if (!isFromOutside || hasReportedOpening.current) return;
    hasReportedOpening.current = true;
    const name =
      source === ModulePageType.PushNotification
        ? AnalyticEvents.NOTIFICATION_OPEN_PRODUCT
        : AnalyticEvents.DEEPLINK_OPEN_PRODUCT;
    afterNextFrame(() => dispatch(trackEventAction({ name, dict: { productId } })));
  }, [dispatch, isFromOutside, productId, source]);

  return record;
}
