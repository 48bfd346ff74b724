import { clientsReady } from '@/clients/registry';
import { startSagas } from '.';
import { rootSaga } from './rootSaga';

/** The entry to all that talks to services. */
export async function startServices() {
  await clientsReady;
  return startSagas(rootSaga);
}
