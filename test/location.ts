import { findStoreArea } from '@backend/data/stores';
import { getStoreCodesAction } from '@/features/location/actions';
import { toLocation } from '@/features/location/areas';
import type { StoreCodesRequest, StoreCodesResult } from '@/features/location/types';
import type { TestStore } from './store';

/** Chooses one of the sample areas through the real routine. */
export function chooseLocation(
  app: TestStore,
  zipcode = 10240,
  subdistrict = 'Khlong Chan',
  options?: Partial<StoreCodesRequest>,
) {
  const area = findStoreArea(zipcode, subdistrict);
  if (!area) throw new Error(`The sample back end has no ${subdistrict} in ${zipcode}`);
  return new Promise<StoreCodesResult>((resolve, reject) => {
    const callback = (result?: StoreCodesResult) => (result ? resolve(result) : reject());
    app.dispatch(getStoreCodesAction({ zipcode, location: toLocation(area), callback, ...options }));
  });
}
