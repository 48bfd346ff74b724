import { BC_ENABLE_ADDRESS_FORM_V2 } from '@/configuration/flags/flagKeys';
import { useToggleAtStart } from '@/configuration/flags/useFeatureToggle';
import { AddressFormBody } from './AddressFormBody';
import type { AddressFormProps, Generation } from './types';

const FIRST: Generation = { startsAsDefault: true, confirmsOnlyDefault: true, needsPostalCode: false };
const SECOND: Generation = { startsAsDefault: false, confirmsOnlyDefault: false, needsPostalCode: true };

export const AddressForm = (props: AddressFormProps) => (
  <AddressFormBody {...props} openMap={false} generation={FIRST} />
);
export const AddressFormV2 = (props: AddressFormProps) => <AddressFormBody {...props} generation={SECOND} />;

export function CurrentAddressForm(props: AddressFormProps) {
  return useToggleAtStart(BC_ENABLE_ADDRESS_FORM_V2) ? (
    <AddressFormV2 {...props} />
  ) : (
    <AddressForm {...props} />
  );
}
