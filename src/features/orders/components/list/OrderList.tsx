import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { FLASH_LIST_IMPLEMENTATION } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { createBones } from '@/design/lists/bones';
import { FlashList } from '@/design/lists/FlashList';
import { FlatList } from '@/design/lists/FlatList';
import { colors } from '@/design/tokens/colors';
import type { OrderSummary } from '@/features/orders/types';
import { LIST_SETTINGS, NoOrders, OrderRow } from './listParts';
import { kindOfCard, OrderCardV2 } from './OrderCard';

export type OrderListHandle = { scrollToStart(): void };

type Props = {
  ref?: Ref<OrderListHandle>;
  orders?: readonly OrderSummary[];
  /** `showFeedback` is true if the customer pressed the review link on the card. */
  onItemPress: (order: OrderSummary, showFeedback?: boolean) => void;
  onCategoryListPress: () => void;
  onEndReached?: () => void;
  footer?: ReactElement;
};

/** The placeholder of a card while the orders load. */
const BONES = createBones(colors.tds_global_color_white, 220, [
  { left: 32, width: 130, down: [28, 18, 14, 40, 14, 44, 14, 18] },
  { left: 162, width: SCREEN_WIDTH - 194, down: [60, 40] },
  { left: SCREEN_WIDTH - 102, width: 70, down: [28, 18, 126, 18] },
]);

type Scroller = { scrollToOffset(place: { offset: number; animated: boolean }): void };

export function OrderListV2({ ref, orders, onItemPress, onCategoryListPress, onEndReached, footer }: Props) {
  const isRecycling = useFeatureToggle(FLASH_LIST_IMPLEMENTATION);
  const scroller = useRef<Scroller>(null);
  useImperativeHandle(
    ref,
    () => ({ scrollToStart: () => scroller.current?.scrollToOffset({ offset: 0, animated: false }) }),
    [],
  );
  if (!orders?.length) return <NoOrders onCategoryListPress={onCategoryListPress} />;

  const list = {
    ...LIST_SETTINGS,
    testID: 'order_list',
    ref: (view: Scroller | null) => {
      scroller.current = view;
    },
    data: orders,
    keyExtractor: (order: OrderSummary, index: number) => `${order.orderNumber}${index}`,
    renderItem: ({ item }: { item: OrderSummary }) => (
      <OrderListItemV2 order={item} onPress={(showFeedback) => onItemPress(item, showFeedback)} />
    ),
    onEndReached,
    ListFooterComponent: footer,
  };
  return isRecycling ? (
    <FlashList
      {...list}
      bones={BONES}
      getItemType={kindOfCard}
      maintainVisibleContentPosition={{ disabled: true }}
    />
  ) : (
    <FlatList {...list} />
  );
}

export function OrderListItemV2({
  order,
  onPress,
}: {
  order: OrderSummary;
  onPress: (showFeedback?: boolean) => void;
}) {
  return (
    <OrderRow onPress={onPress}>
      <OrderCardV2 order={order} onReviewFeedbackPressed={() => onPress(true)} />
    </OrderRow>
  );
}
