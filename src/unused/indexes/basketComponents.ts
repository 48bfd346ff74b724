// Unused. The app imports everything below directly from the original files.
export { BasketList } from '@/features/basket/components/BasketList';
export { BasketListSection } from '@/features/basket/components/BasketList/BasketListSection';
export { BasketListSectionV2 } from '@/features/basket/components/BasketList/BasketListSectionV2';
export { DeliveryRangeSection } from '@/features/basket/components/BasketList/deliveryLabels';
export { BasketListItem } from '@/features/basket/components/BasketListItem';
export { UpchargeBottomSheet, UpchargeTooltip } from '@/features/basket/components/BasketListItem/upcharge';
export { BottomBar } from '@/features/basket/components/BottomBar';
export { CheckoutSummary } from '@/features/basket/components/CheckoutSummary';
export { QuantityCounter } from '@/features/basket/components/QuantityCounter';
export {
  BulkyDeliveryBottomSheet,
  BulkyDeliveryBottomSheetV2,
  FewDaysDeliveryBottomSheet,
  OneDayDeliveryBottomSheet,
  PreOrderDeliveryBottomSheet,
} from '@/features/basket/components/sheets/deliverySheets';
export {
  BasketListItemSkeletonLoader,
  BasketListSectionV2FullSkeletonLoader,
} from '@/features/basket/components/skeletons';
export { basketSagas as sagas } from '@/features/basket/saga';
export { Basket } from '@/features/basket/screens/Basket';
export { BasketV4 as NewBasket } from '@/features/basket/screens/Basket/Content';
export { UnavailableItemsPopup } from '../basket/UnavailableItemsPopup';
