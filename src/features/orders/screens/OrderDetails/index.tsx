import { Fragment, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import {
  LOYALTY_POINT_BREAKDOWN_ENABLED,
  ORDER_STATUS_UI_BOOST_ENABLED,
  POST_PURCHASE_FEEDBACK_ENABLED,
  SHOPIFY_DEPRECATION_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { Loader } from '@/design/components/Loader';
import { SectionList } from '@/design/lists/FlatList';
import { LoadFailure } from '@/design/molecules/ScreenState';
import { colors } from '@/design/tokens/colors';
import { BasketListItem } from '@/features/basket/components/BasketListItem';
import { FavouriteHeart } from '@/features/favourites/components/FavouriteHeart';
import { OrderDetailsListFooterV2 } from '@/features/orders/components/details/OrderDetailsListFooter';
import { HeaderLeftButton } from '@/navigation/headers/HeaderButtons';
import { useAndroidBackHandler } from '@/navigation/hooks/screenHooks';
import { pushRouteBeforeCurrent } from '@/navigation/hooks/tabStackHooks';
import { popScreen } from '@/navigation/popScreen';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { setOrderDetailsV2Action } from '../../actions';
import type { HeaderProps } from '../../components/details/headerParts';
import { OrderDetailsListHeaderV2 } from '../../components/details/OrderDetailsListHeaderV2';
import { OrderDetailsListHeaderV3 } from '../../components/details/OrderDetailsListHeaderV3';
import { PostPurchaseFeedbackModal } from '../../components/feedback/PostPurchaseFeedbackModal';
import { BasketSections } from '../../constants';
import { is3POrder, progressOf } from '../../orderUtils/facts';
import { getNewSections, getSellerSections } from '../../orderUtils/sections';
import { isPaid } from '../../orderUtils/stage';
import type { OrderItemSection, OrderLine } from '../../types';
import { FreshWeightBanner, SectionHeading } from './headings';
import { openLine } from './openLine';
import { useOrderFavourites } from './useOrderFavourites';
import { useReorder } from './useReorder';
import { useShownOrder } from './useShownOrder';

type Props = ScreenProps<typeof Routes.OrderDetails>;

const SCROLL_TO_POINTS_AFTER_MS = 1000;

function useWayBack({ navigation, route: { key } }: Props) {
  useAndroidBackHandler();

  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <HeaderLeftButton onPress={() => popScreen(navigation)} /> });
  }, [navigation]);

  useEffect(() => {
    const [first, second] = navigation.getState().routes;
    // Adds the order list below this screen if this screen is the only one in the stack.
    if (first?.key === key && !second) pushRouteBeforeCurrent(navigation, Routes.OrderList);
  }, [navigation, key]);
}

export function OrderDetailsScreen(props: Props) {
  const { params } = props.route;
  const dispatch = useDispatch();
  useWayBack(props);
  const { order, reload, hasFailed } = useShownOrder(params ?? {});
  const isFeedbackEnabled = useFeatureToggle(POST_PURCHASE_FEEDBACK_ENABLED);
  const [isReviewing, setReviewing] = useState(false);

  useEffect(() => setReviewing(String(params?.showFeedback) === 'true'), [params]);

  if (!order) return hasFailed ? <LoadFailure onRetry={reload} /> : <Loader />;
  return (
    <Fragment key={`${order.orderName} ${params?.orderNumber}`}>
      <OrderContent {...props} order={order} onReviewNowPressed={() => setReviewing(true)} />
      {!order.isFeedbackSubmitted && (
        <PostPurchaseFeedbackModal
          orderId={order.orderName ?? ''}
          marketPlaceId={order.miraklOrderNumber ?? ''}
          // Also checks `allowFeedbackSubmit`, because the link that opens this screen after a payment asks for a review even
          // if the order can't be reviewed yet.
          isVisible={isFeedbackEnabled && isReviewing && Boolean(order.allowFeedbackSubmit)}
          onModalClose={() => setReviewing(false)}
          onFeedbackSubmitModalClose={() => {
            dispatch(setOrderDetailsV2Action({ ...order, isFeedbackSubmitted: true }));
            reload();
          }}
        />
      )}
    </Fragment>
  );
}

function OrderContent({ navigation, route, order, onReviewNowPressed }: Props & HeaderProps) {
  const isShopify = useFeatureToggle(SHOPIFY_DEPRECATION_ENABLED) && order.isShopifyOrder;
  const isBoosted =
    useFeatureToggle(ORDER_STATUS_UI_BOOST_ENABLED) && (!is3POrder(order) || Boolean(order.isShopifyOrder));
  const seeksPoints =
    useFeatureToggle(LOYALTY_POINT_BREAKDOWN_ENABLED) && Boolean(route.params?.previousRoute);
  const reorder = useReorder(order, navigation, route.name);
  const favourites = useOrderFavourites(order);
  const list = useRef<SectionList<OrderLine, OrderItemSection>>(null);
  const sections = isBoosted ? getNewSections(order) : getSellerSections(order);
  const isOrderPaid = isPaid(order);
  const [wasPaid] = useState(isOrderPaid);
  const isUnweighed = !progressOf(order).packing_completed_date || order.isCancelledByCustomer;

  useEffect(() => {
    if (!seeksPoints || !order) return;
    const timer = setTimeout(
      () => list.current?.getScrollResponder()?.scrollToEnd(),
      SCROLL_TO_POINTS_AFTER_MS,
    );
    return () => clearTimeout(timer);
  }, [seeksPoints, order]);

  useEffect(() => {
    // After a payment, scrolls from the QR code up to the top, where the screen says that the order is paid.
    if (isOrderPaid && !wasPaid) list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: true });
  }, [isOrderPaid, wasPaid]);

  const header = isBoosted ? (
    <>
      <FreshWeightBanner order={order} />
      <OrderDetailsListHeaderV3 order={order} isShopify={isShopify} onReviewNowPressed={onReviewNowPressed} />
    </>
  ) : (
    <OrderDetailsListHeaderV2 order={order} onReviewNowPressed={onReviewNowPressed} />
  );

  return (
    <>
      <SectionList
        ref={list}
        testID="order_details"
        style={styles.list}
        sections={isShopify ? [] : sections}
        keyExtractor={(line, index) => `${line.variantId} ${index}`}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        removeClippedSubviews={false}
        automaticallyAdjustContentInsets={false}
        ListHeaderComponent={header}
        renderSectionHeader={({ section }) => (
          <SectionHeading order={order} section={section} isBoosted={isBoosted} />
        )}
        renderItem={({ item, index }) => (
          <BasketListItem
            item={item}
            index={index}
            onItemPress={() => openLine(item, index, { routeName: route.name, order })}
            beforePickPack={isUnweighed || item.status === BasketSections.CANCELED}
            available={Boolean(item.variantId)}
            availabilityLabelEnabled={false}
            swipeActive={false}
            hideCounterQuantityButton
            isForOrderDetails
            renderExtraRight={() => (
              <FavouriteHeart
                product={item.productDetails}
                onPress={() => favourites.saveOne(item.productDetails)}
              />
            )}
          />
        )}
        ListFooterComponent={
          <OrderDetailsListFooterV2
            order={order}
            isShopify={isShopify}
            isOrderStatusUIBoostEnabled={isBoosted}
            {...reorder}
            onAddToFavouriteListPress={favourites.saveAll}
          />
        }
      />
      {favourites.modals}
    </>
  );
}

const styles = StyleSheet.create({ list: { backgroundColor: colors.tds_global_color_white } });
