import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ORDER_HISTORY_MIGRATION_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { accessibility } from '@/design/accessibility';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { ListFooter, ScreenState } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { resetPrevRouteAction } from '@/features/app/actions';
import { selectAppPreviousRoute } from '@/features/app/selectors';
import { translator } from '@/localisation/translator';
import { useOnFocus } from '@/navigation/hooks/useOnFocus';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { getOrderListAction, setOrderHistoryMigrationMessageFlag } from '../actions';
import { NoOrders, OrderListSkeleton } from '../components/list/listParts';
import { type OrderListHandle, OrderListV2 } from '../components/list/OrderListV2';
import { OrderListStatus } from '../constants';
import { detailsRouteOf, isDetailsRoute, STATUS_TABS } from '../orderRoutes';
import type { OrderSummary } from '../types';

function useMigrationMessage(hasSettledOrders: boolean) {
  const dispatch = useDispatch();
  const isEnabled = useFeatureToggle(ORDER_HISTORY_MIGRATION_ENABLED);
  const isDue =
    useAppSelector((state) => state.order.showOrderHistoryMigrationMessage) && isEnabled && hasSettledOrders;

  useEffect(() => {
    if (!isDue) return;
    showFlashMessage({
      type: 'success',
      icon: 'success',
      message: translator.t('order.message.orderHistoryMigration'),
    });
    dispatch(setOrderHistoryMigrationMessageFlag(false));
  }, [dispatch, isDue]);
  useEffect(() => () => void dispatch(setOrderHistoryMigrationMessageFlag(false)), [dispatch]);
}

function useStatusList(status: OrderListStatus, onReload: () => void) {
  const dispatch = useDispatch();
  const list = useAppSelector((state) => state.order.tabs.lists[status]);
  const isFocused = useIsFocused();
  const askedPage = useRef<number>(undefined);
  const changesSeen = useRef<number>(undefined);

  function load(page?: number) {
    askedPage.current = page;
    dispatch(getOrderListAction({ status: status === OrderListStatus.ALL ? undefined : status, page }));
  }

  useOnFocus((state) => {
    const isBackFromOrder = isDetailsRoute(selectAppPreviousRoute(state));
    if (isBackFromOrder) dispatch(resetPrevRouteAction());
    if (isBackFromOrder && changesSeen.current === state.order.changes) return;
    changesSeen.current = state.order.changes;
    onReload();
    load();
  });

  function loadMore() {
    const { hasNextPage, isLimited, page = 1 } = list?.pageInfo ?? {};
    if (isFocused && hasNextPage && !list?.loading && !list?.failed) load(isLimited ? undefined : page + 1);
  }

  return { list, loadMore, retry: () => load(askedPage.current) };
}

function openOrder(
  { status, orderNumber, orderName, deliveredOnTimestamp }: OrderSummary,
  showFeedback?: boolean,
) {
  navigate(detailsRouteOf(status), { orderNumber, orderName, deliveredOnTimestamp, showFeedback });
}

const browse = () => navigate(Routes.HomePage);

/** One status tab, known by its route's name. */
export function OrderListScreen({ route }: { route: { name: string } }) {
  const status = STATUS_TABS.find(({ name }) => name === route.name)?.status ?? OrderListStatus.ALL;
  const view = useRef<OrderListHandle>(null);
  const { list, loadMore, retry } = useStatusList(status, () => view.current?.scrollToStart());
  const hasOrders = Boolean(list?.orders?.length);
  const progress = { isLoading: list?.loading ?? true, hasFailed: Boolean(list?.failed), onRetry: retry };
  useMigrationMessage(hasOrders && !progress.isLoading);

  return (
    <View style={sharedStyles.flex1} {...accessibility('order_list_tab')}>
      <ScreenState
        {...progress}
        isEmpty={!hasOrders}
        skeleton={<OrderListSkeleton />}
        empty={<NoOrders onCategoryListPress={browse} />}
      >
        <OrderListV2
          ref={view}
          orders={list?.orders}
          onItemPress={openOrder}
          onCategoryListPress={browse}
          onEndReached={loadMore}
          footer={<ListFooter {...progress} />}
        />
      </ScreenState>
    </View>
  );
}
