import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { useDay } from '@/core/visit';
import { getStoreCodesAction } from '../actions';
import { selectMultiStoreLocation } from '../selectors';

/** Loads the stores of the stored delivery location again, because they may have changed since the customer chose it. */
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
