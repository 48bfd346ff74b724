import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { useDay } from '@/core/visit';
import { getStoreCodesAction } from '../actions';
import { selectMultiStoreLocation } from '../selectors';

/**
 * Reloads the stores that deliver to the customer, because these stores may have changed since the customer chose the delivery
 * location.
 */
export function useFetchZipCodeDetails() {
  const location = useAppSelector(selectMultiStoreLocation);
  const { zipcode = 0, subdistrict } = location ?? {};
  // biome-ignore lint/plugin: loading once a day is enough
  useDispatchWhen(
    zipcode && subdistrict,
    () =>
      getStoreCodesAction({
        zipcode,
        subdistrict,
        location: location ?? undefined,
        hideSuccessMessage: true,
      }),
    [zipcode, subdistrict, useDay()],
  );
}
