import { clearTokenSagas, tokenSagas } from '@/features/auth/tokenSaga';
import { updateLanguagePreferenceSagas } from '@/features/language/saga';
import { areaSagas } from './addresses/sagas/areaSagas';
import { listSagas } from './addresses/sagas/listSagas';
import { submitUpdateAddressSagas } from './addresses/sagas/saveSagas';

export const accountSagas = [
  ...listSagas,
  ...areaSagas,
  ...submitUpdateAddressSagas,
  ...tokenSagas,
  ...clearTokenSagas,
  ...updateLanguagePreferenceSagas,
];
