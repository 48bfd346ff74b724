// For the catalogue. Screens import from the files, so that each loads only what it draws.
/** @public */
export { CancelOrderModal as OrderCancellationPopup } from './details/CancelOrderModal';
/** @public */
export { OrderAddress } from './details/OrderAddress';
/** @public */
export { OrderDetailsListFooterV2 } from './details/OrderDetailsListFooter';
export { OrderDetailsListHeaderV2 } from './details/OrderDetailsListHeaderV2';
/** @public */
export { OrderDetailsListHeaderV3 } from './details/OrderDetailsListHeaderV3';
/** @public */
export { OrderDetailsListSectionV2 } from './details/OrderDetailsListSection';
/** @public */
export { OrderSection } from './details/OrderSection';
export {
  OrderDetailsListFooter,
  OrderDetailsListHeader,
  OrderDetailsListSection,
} from './firstGeneration/details';
/** @public */
export { OrderCard, OrderList, OrderListItem } from './firstGeneration/OrderList';
export { OrderStatusSection } from './firstGeneration/OrderStatusSection';
/** @public */
export { OrderCardV2 } from './list/OrderCard';
/** @public */
export { OrderListItemV2, OrderListV2 } from './list/OrderListV2';
export { OrderComplete } from './OrderComplete';
/** @public */
export { OrderSaveQrCode } from './payment/OrderSaveQrCode';
/** @public */
export { PaymentConfirmed } from './payment/PaymentConfirmed';
/** @public */
export { OrderPaymentStatusHeader, OrderPaymentStatusHeaderV2 } from './payment/paymentStatusHeaders';
/** @public */
export {
  RecentOrderCard,
  RecentOrderCardFooter,
  RecentOrderCardHeader,
  RecentOrderCardImagesSection,
} from './recent/RecentOrderCard';
/** @public */
export { RecentOrderCardImagesStack, RecentOrderCompactCard } from './recent/RecentOrderCompactCard';
export { RecentOrdersList } from './recent/RecentOrdersList';
/** @public */
export { ReorderBottomSheet } from './recent/ReorderBottomSheet';
/** @public */
export { RecentOrderCompactCardSkeleton, RecentOrdersListSkeleton } from './recent/skeletons';
/** @public */
export { OrderStatusSectionV2 } from './status/OrderStatusSectionV2';
/** @public */
export { TrackButton } from './status/tracking';
