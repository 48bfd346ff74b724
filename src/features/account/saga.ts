import { updateLanguagePreferenceSagas } from '@/features/language/saga';
import { areaSagas } from './addresses/sagas/areaSagas';
import { deliverySagas } from './addresses/sagas/deliverySaga';
import { listSagas } from './addresses/sagas/listSagas';
import { submitUpdateAddressSagas } from './addresses/sagas/saveSagas';
import { bankInfoSagas, refundOptionSagas } from './refunds/saga';
import { tmwTokenSagas } from './wallet/saga';

export const accountSagas = [
  ...listSagas,
  ...deliverySagas,
  ...areaSagas,
  ...submitUpdateAddressSagas,
  ...bankInfoSagas,
  ...refundOptionSagas,
  ...tmwTokenSagas,
  ...updateLanguagePreferenceSagas,
];
