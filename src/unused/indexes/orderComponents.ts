// Unused. The app imports everything below directly from the original files.
export { CancelOrderModal as OrderCancellationPopup } from '@/features/orders/components/details/CancelOrderModal';
export { OrderAddress } from '@/features/orders/components/details/OrderAddress';
export { OrderDetailsListFooterV2 } from '@/features/orders/components/details/OrderDetailsListFooter';
export { OrderDetailsListHeaderV2 } from '@/features/orders/components/details/OrderDetailsListHeaderV2';
export { OrderDetailsListHeaderV3 } from '@/features/orders/components/details/OrderDetailsListHeaderV3';
export { OrderDetailsListSectionV2 } from '@/features/orders/components/details/OrderDetailsListSection';
export { OrderSection } from '@/features/orders/components/details/OrderSection';
export { OrderCardV2 } from '@/features/orders/components/list/OrderCard';
export { OrderListItemV2, OrderListV2 } from '@/features/orders/components/list/OrderList';
export { OrderComplete } from '@/features/orders/components/OrderComplete';
export { OrderSaveQrCode } from '@/features/orders/components/payment/OrderSaveQrCode';
export { PaymentConfirmed } from '@/features/orders/components/payment/PaymentConfirmed';
export { OrderPaymentStatusHeaderV2 } from '@/features/orders/components/payment/paymentStatusHeaders';
export {
  RecentOrderCard,
  RecentOrderCardFooter,
  RecentOrderCardHeader,
  RecentOrderCardImagesSection,
} from '@/features/orders/components/recent/RecentOrderCard';
export {
  RecentOrderCardImagesStack,
  RecentOrderCompactCard,
} from '@/features/orders/components/recent/RecentOrderCompactCard';
export { RecentOrdersList } from '@/features/orders/components/recent/RecentOrdersList';
export { ReorderBottomSheet } from '@/features/orders/components/recent/ReorderBottomSheet';
export {
  RecentOrderCompactCardSkeleton,
  RecentOrdersListSkeleton,
} from '@/features/orders/components/recent/skeletons';
export { OrderStatusSectionV2 } from '@/features/orders/components/status/OrderStatusSection';
export { TrackButton } from '@/features/orders/components/status/tracking';
export {
  OrderDetailsListFooter,
  OrderDetailsListHeader,
  OrderDetailsListSection,
} from '../orders/details';
export { OrderCard, OrderList, OrderListItem } from '../orders/OrderList';
export { OrderPaymentStatusHeader } from '../orders/OrderPaymentStatusHeader';
export { OrderStatusSection } from '../orders/OrderStatusSection';
