import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { RECENT_ORDERS_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { getShouldPersistRecentOrder } from '@/features/catalogue/categoryUtils';
import { getCurrentRouteName } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SOURCE_EVENTS } from '@/tracking/events';
import { getOrderListAction } from '../actions';
import { RECENT_ORDERS_LIMIT } from '../constants';
import { statusWithRefunds } from '../orderUtils/refunds';
import { selectAllOrdersListLoading, selectFirstEmptyOrderList, selectRecentOrdersList } from '../selectors';
import type { OrderSummary } from '../types';

export function useRecentOrders() {
  const dispatch = useDispatch();
  const isEnabled = useFeatureToggle(RECENT_ORDERS_ENABLED);
  const token = useAppSelector(selectAccountAccessToken);
  const recentOrdersList = useAppSelector((state) => selectRecentOrdersList(state, RECENT_ORDERS_LIMIT));
  const navigation = useNavigation();
  // A covered page keeps its cards while the tab of all orders reloads the list.
  const recentOrdersListLoading = useAppSelector(
    (state) => Boolean(selectAllOrdersListLoading(state)) && navigation.isFocused(),
  );
  const mayStay = getShouldPersistRecentOrder(recentOrdersList, useAppSelector(selectFirstEmptyOrderList));

  const load = useEffectEvent(() => {
    // The tab of all orders fills the same list, and must not have it cut to five while it shows.
    if (getCurrentRouteName() !== Routes.OrderListAll)
      dispatch(getOrderListAction({ limit: RECENT_ORDERS_LIMIT }));
  });
  useEffect(() => {
    if (isEnabled && !mayStay && token) load();
  }, [isEnabled, mayStay, token]);

  return { recentOrdersList, recentOrdersListLoading };
}

export function useRecentOrdersAnalytics(positionOnPage?: number) {
  const dispatch = useDispatch();
  const pageName = useRoute().name;
  const events = AnalyticsEvents.Shopping;
  const place = positionOnPage === undefined ? {} : { positionOnPage };

  return {
    trackOnPressRecentOrdersViewAll(triggerType?: string) {
      dispatch(
        trackSDKEventAction(events.RECENT_ORDERS_LIST_VIEW_ALL_CLICK, {
          ...place,
          ...(triggerType && { triggerType }),
        }),
      );
    },
    trackOnPressRecentOrdersItem(
      { orderName, orderNumber, lineItems, status }: OrderSummary,
      position: number,
    ) {
      dispatch(
        trackSDKEventAction(events.RECENT_ORDERS_LIST_ITEM_CLICK, {
          sourceEvent: SOURCE_EVENTS.RECENT_ORDERS,
          orderName,
          orderNumber,
          orderStatus: statusWithRefunds(lineItems, status),
          position,
          ...place,
          pageName,
        }),
      );
    },
    trackRecentOrdersImpression(isVisible: boolean) {
      if (isVisible) dispatch(trackSDKEventAction(events.RECENT_ORDERS_IMPRESSION, place));
    },
  };
}
