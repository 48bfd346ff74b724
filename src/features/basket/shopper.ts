import { ENABLE_3P_OWNFLEET } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import type { RootState } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectIsExpressMode } from '@/features/app/selectors';
import {
  selectMultiStoreLocationSubdistrict,
  selectMultiStoreStoreCodes,
  selectMultiStoreStores,
  selectMultiStoreZipcode,
} from '@/features/location/selectors';
import { selectAccessTradeClickId } from './selectors';

/** Who is shopping and where, as the basket service is told. For sagas: every call makes a new record. */
export function shopperOf(state: RootState) {
  const storeCodes = selectMultiStoreStoreCodes(state);
  return {
    accessToken: selectAccountAccessToken(state) ?? '',
    storeCode: storeCodes[0] ?? '',
    storeCodes: getFeatureToggle(ENABLE_3P_OWNFLEET) ? storeCodes : [],
    stores: selectMultiStoreStores(state),
    zipCode: String(selectMultiStoreZipcode(state) ?? ''),
    subDistrict: selectMultiStoreLocationSubdistrict(state) ?? '',
    isExpress: selectIsExpressMode(state),
    accessTradeClickId: selectAccessTradeClickId(state) || undefined,
  };
}

export type Shopper = ReturnType<typeof shopperOf>;
