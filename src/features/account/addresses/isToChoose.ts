import type { AddressListParams } from './types';

/** Only the second generation of the list can. Its flag decides over a list that is opened to manage the addresses. */
export const isToChoose = ({ withCheckbox, directCheckoutPayload }: AddressListParams = {}) =>
  !!(withCheckbox || directCheckoutPayload);
