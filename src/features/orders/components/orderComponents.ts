// For the catalogue. Screens import from the files, so that each loads only what it draws.
export { CancelOrderModal as OrderCancellationPopup } from './details/CancelOrderModal';
export { OrderAddress } from './details/OrderAddress';
export { OrderDetailsListFooterV2 } from './details/OrderDetailsListFooterV2';
export { OrderDetailsListHeaderV2 } from './details/OrderDetailsListHeaderV2';
export { OrderDetailsListHeaderV3 } from './details/OrderDetailsListHeaderV3';
export { OrderDetailsListSectionV2 } from './details/OrderDetailsListSectionV2';
export { OrderSection } from './details/OrderSection';
export {
  OrderDetailsListFooter,
  OrderDetailsListHeader,
  OrderDetailsListSection,
} from './firstGeneration/details';
export { OrderCard, OrderList, OrderListItem } from './firstGeneration/OrderList';
export { OrderStatusSection } from './firstGeneration/OrderStatusSection';
export { OrderCardV2 } from './list/OrderCardV2';
export { OrderListItemV2, OrderListV2 } from './list/OrderListV2';
export { OrderComplete } from './OrderComplete';
export { OrderSaveQrCode } from './payment/OrderSaveQrCode';
export { PaymentConfirmed } from './payment/PaymentConfirmed';
export { OrderPaymentStatusHeader, OrderPaymentStatusHeaderV2 } from './payment/paymentStatusHeaders';
export {
  RecentOrderCard,
  RecentOrderCardFooter,
  RecentOrderCardHeader,
  RecentOrderCardImagesSection,
} from './recent/RecentOrderCard';
export { RecentOrderCardImagesStack, RecentOrderCompactCard } from './recent/RecentOrderCompactCard';
export { RecentOrdersList } from './recent/RecentOrdersList';
export { ReorderBottomSheet } from './recent/ReorderBottomSheet';
export { RecentOrderCompactCardSkeleton, RecentOrdersListSkeleton } from './recent/skeletons';
export { OrderStatusSectionV2 } from './status/OrderStatusSectionV2';
export { TrackButton } from './status/tracking';
