import { ENABLE_3P_OWNFLEET } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import type { SearchFilters } from '../types';

export const getStoreCodeSearchFilter = (storeCodes: string[]): SearchFilters =>
  getFeatureToggle(ENABLE_3P_OWNFLEET) ? { storeCodes } : { storeCode: storeCodes[0] ?? '' };
