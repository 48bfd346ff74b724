import { clearTokenSagas, tokenSagas } from '@/features/auth/tokenSaga';

export const accountSagas = [...tokenSagas, ...clearTokenSagas];
