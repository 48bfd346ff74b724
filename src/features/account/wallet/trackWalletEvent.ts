import { storeFacade } from '@/core/storeFacade';
import { trackEventAction } from '@/tracking/actions';
import { ALL_MASKS } from '@/tracking/masking';
import { selectIsConsenting } from '@/tracking/selectors';
import { selectAccountCustomer, selectAccountCustomerId } from '../selectors';

/** `id` is the e-mail or phone, under a name that the masks do not know: it is masked here. */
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
