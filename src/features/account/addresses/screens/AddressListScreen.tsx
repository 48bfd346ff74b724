import { ADDRESS_LIST_V2_ENABLED } from '@/configuration/flags/flagKeys';
import { useToggleAtStart } from '@/configuration/flags/useFeatureToggle';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { isToChoose } from '../isToChoose';
import { AddressList } from './AddressList';
import { AddressListV2 } from './AddressListV2';

export function AddressListScreen(props: ScreenProps<typeof Routes.AddressList>) {
  const isSecond = useToggleAtStart(ADDRESS_LIST_V2_ENABLED) || isToChoose(props.route.params);
  return isSecond ? <AddressListV2 {...props} /> : <AddressList {...props} />;
}
