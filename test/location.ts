import { findStoreArea } from '@backend/data/stores';
import { resultOf } from '@/core/outcomes';
import { getStoreCodesAction } from '@/features/location/actions';
import { toLocation } from '@/features/location/areas';
import type { StoreCodesRequest, StoreCodesResult } from '@/features/location/types';

/** Chooses one of the sample areas with the app's own saga. Throws if the saga fails or a newer choice replaces this one. */
export async function chooseLocation(
  zipcode = 10240,
  subdistrict = 'Khlong Chan',
  options?: Partial<StoreCodesRequest>,
) {
  const area = findStoreArea(zipcode, subdistrict);
  if (!area) throw new Error(`The sample back end has no ${subdistrict} in ${zipcode}`);
  const choice = getStoreCodesAction({ zipcode, location: toLocation(area), ...options });
  const stores = await resultOf<StoreCodesResult>(choice);
  if (!stores) throw new Error('The area was not chosen');
  return stores;
}
