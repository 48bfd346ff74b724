import { ADDRESS_LIST_V2_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { AddressList } from './AddressList';
import { AddressListV2 } from './AddressListV2';

export function AddressListScreen(props: ScreenProps<typeof Routes.AddressList>) {
  return useFeatureToggle(ADDRESS_LIST_V2_ENABLED) ? (
    <AddressListV2 {...props} />
  ) : (
    <AddressList {...props} />
  );
}
