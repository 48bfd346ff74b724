import { clearTokenSagas, tokenSagas } from '@/features/auth/tokenSaga';
import { updateLanguagePreferenceSagas } from '@/features/language/saga';

export const accountSagas = [...tokenSagas, ...clearTokenSagas, ...updateLanguagePreferenceSagas];
