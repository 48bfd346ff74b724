import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { useDay } from '@/core/visit';
import { getStoreCodesAction } from '../actions';
import { selectMultiStoreLocation } from '../selectors';

/** The stores of a stored location may have changed since it was chosen. */
export function useFetchZipCodeDetails() {
  const location = useAppSelector(selectMultiStoreLocation);
  const { zipcode = 0, subdistrict } = location ?? {};
  // biome-ignore lint/plugin: once a day will do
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
