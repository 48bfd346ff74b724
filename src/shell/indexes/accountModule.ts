export * from '@/features/account/actions';
export { AddressDetails } from '@/features/account/addresses/screens/AddressDetails';
export { AddressList } from '@/features/account/addresses/screens/AddressList';
export { AddressListV2 } from '@/features/account/addresses/screens/AddressListV2';
export { MapFullView } from '@/features/account/addresses/screens/MapFullView';
export * as reducers from '@/features/account/reducer';
export { accountSagas as sagas } from '@/features/account/saga';
export { NoAccount } from '@/features/account/screens/NoAccount';
export * from '@/features/account/selectors';
