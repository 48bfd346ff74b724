import { storeFacade } from '@/core/storeFacade';
import { ALL_MASKS } from '@/tracking/masking';
import { selectIsConsenting } from '@/tracking/selectors';

// By their names in the service's record and in the form.
const PERSONAL =
  /^(firstName|lastName|contactFirstName|contactLastName|address[12]?|apartmentNumber|deliveryInstructions|taxId)$/;
const CONTACT = /^(email|mobile|contactNumber)$/;

/** An event's masks cannot look into a JSON text, so the address is masked before it becomes one. */
export function addressForAnalytics(address: object) {
  const state = storeFacade.getState();
  const isConsenting = !!state && selectIsConsenting(state);
  const isMasked = (field: string) => PERSONAL.test(field) || (!isConsenting && CONTACT.test(field));
  return JSON.stringify(address, (field, value) => (value && isMasked(field) ? ALL_MASKS.firstName : value));
}
