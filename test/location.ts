import { findStoreArea } from '@backend/data/stores';
import { resultOf } from '@/core/outcomes';
import { getStoreCodesAction } from '@/features/location/actions';
import { toLocation } from '@/features/location/areas';
import type { StoreCodesRequest, StoreCodesResult } from '@/features/location/types';

/** Chooses one of the sample areas through the real routine. Fails when that fails or a newer choice takes its place. */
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
