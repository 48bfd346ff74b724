import { useDispatch } from 'react-redux';
import { appSdkClient } from '@/clients/library/appSdkClient';
import { useAppSelector } from '@/core/storeHooks';
import { getAddressesAction, updateDefaultAddressAction } from '@/features/account/actions';
import { setLoadingAction } from '@/features/app/actions';
import { setAreaSearchZipcodeListAction, setLocationAction } from '@/features/location/actions';
import {
  findLocationByStoreAreasAndZipCodeAndSubdistrict,
  getMultiStoreLocationByZipCodeAndSubdistrict,
} from '@/features/location/areas';
import { selectMultiStoreAreaList } from '@/features/location/selectors';
import { trackError } from '@/tracking/trackError';
import { type PageMessage, textOf } from '../../messages';

/** The customer chose an address in another area on the page. When the area cannot be looked up, the page stays. */
export function useLocationChange(close: () => void) {
  const dispatch = useDispatch();
  const areasList = useAppSelector(selectMultiStoreAreaList);

  async function findLocation(area: { zipCode: string; subdistrict: string }) {
    const known = getMultiStoreLocationByZipCodeAndSubdistrict({ ...area, areasList });
    if (known) return known;
    const found = (await appSdkClient.shop.stores.searchStoreByZipcodeRestApi(area.zipCode)) ?? [];
    dispatch(setAreaSearchZipcodeListAction(found));
    return findLocationByStoreAreasAndZipCodeAndSubdistrict({ ...area, areasList: found });
  }

  async function changeLocation({ data }: PageMessage) {
    const location = await findLocation({
      zipCode: textOf(data.zipCode),
      subdistrict: textOf(data.subdistrict),
    });
    const id = textOf(data.id);
    dispatch(
      getAddressesAction({
        refresh: true,
        onCallback: () => id && dispatch(updateDefaultAddressAction({ id })),
      }),
    );
    if (location) {
      dispatch(setLocationAction(location));
      dispatch(setLoadingAction(true));
    }
    close();
  }

  return (message: PageMessage) => changeLocation(message).catch(trackError);
}
