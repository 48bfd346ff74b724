import { useAppSelector } from '@/core/storeHooks';
import { onPressLoginV2 } from '@/features/account/launchers';
import { selectMultiStoreZipcode } from '@/features/location/selectors';
import type { AppNavigation } from '@/navigation/types';

export function useAuthorizeEntryPointData({ navigation }: { navigation: AppNavigation }) {
  const zipcode = useAppSelector(selectMultiStoreZipcode);
  return { onPressButton: () => onPressLoginV2({ navigation, zipcode }) };
}
