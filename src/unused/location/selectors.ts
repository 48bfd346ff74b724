// Unused. Instead, screens use `features/location/selectors` for the chosen store and area.
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/storeHooks';
import { selectMultiStoreSelectedStore, selectPresentStores } from '@/features/location/selectors';
import { StoreDeliveryType } from '@/features/location/types';

export const selectIsDefaultAddressZipEqualToZipCode = (state: RootState) =>
  state.multiStore.isDefaultAddressZipEqualToZipCode;

export const selectMultiStoreSelectedStoreNewFlow = (state: RootState) =>
  selectMultiStoreSelectedStore(state)?.newFlow;

export const selectExpressStores = createSelector(selectPresentStores, (stores) =>
  stores.filter((store) => store.storeDeliverySpeedTypes?.includes(StoreDeliveryType.Express)),
);
