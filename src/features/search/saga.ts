import { filterSagas } from './sagas/filterSagas';
import { keywordSagas } from './sagas/keywordSagas';
import { resultSagas } from './sagas/resultSaga';

export const searchSagas = [...filterSagas, ...resultSagas, ...keywordSagas];
