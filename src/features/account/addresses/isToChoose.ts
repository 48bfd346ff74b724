import type { AddressListParams } from './types';

/**
 * Whether the address list is opened to choose an address. Only the second version of the list can do this, so the second
 * version is then used even if its feature flag is off.
 */
export const isToChoose = ({ withCheckbox, directCheckoutPayload }: AddressListParams = {}) =>
  !!(withCheckbox || directCheckoutPayload);
