export { orderReducer as reducers } from '@/features/orders/reducer';
export { orderSagas as sagas } from '@/features/orders/saga';
export { OrderDetailsScreen as OrderDetailsV2 } from '@/features/orders/screens/OrderDetails';
export { OrderListScreen as OrderList } from '@/features/orders/screens/OrderListScreen';
