import { storeFacade } from '@/core/storeFacade';
import { trackEventAction } from '@/tracking/actions';
import { ALL_MASKS } from '@/tracking/masking';
import { selectIsConsenting } from '@/tracking/selectors';
import { selectAccountCustomer, selectAccountCustomerId } from '../selectors';

/**
 * Tracks an event of the wallet. `id` is the customer's e-mail address or phone number. Without the customer's consent, `id` is
 * masked here, because the general masking does not cover this field.
 */
export function trackWalletEvent(name: string, details?: object) {
  const state = storeFacade.getState();
  const customer = state && selectAccountCustomer(state);
  const contact = customer?.email || customer?.phone;
  if (!state || !contact) return;
  const id = selectIsConsenting(state) ? contact : ALL_MASKS.email;
  storeFacade.dispatch(
    trackEventAction({ name, dict: { id, customerId: selectAccountCustomerId(state), ...details } }),
  );
}
