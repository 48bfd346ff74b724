import { call, put, race, select, take } from 'typed-redux-saga';
import { apolloClient, userServiceClient } from '@/clients/registry';
import { BASKET_API_ENHANCEMENT } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { asRecord } from '@/core/records';
import { onLatest } from '@/core/watchers';
import { setStoreAreas } from '@/features/location/actions';
import { selectStoreAreas } from '@/features/location/selectors';
import * as actions from '../../actions';
import { selectCurrentProvinceDistrict, selectProvinceDistrictList } from '../../selectors';
import { getSubDistrictsByDistrictIdAndZipCodeFromStoreAreas, groupStoreAreas } from '../areas';
import {
  GET_PROVICE_AND_DISTRICT_FROM_POSTAL_CODE,
  GET_STORE_AREAS,
  GET_SUBDISTRICT_BY_DISTRICT_ID,
} from '../documents';

/** Runs a lookup of areas. If the lookup fails, the stored lists do not change, and the form offers a retry. */
function* lookingUp(lookUp: () => Generator) {
  try {
    yield* put(actions.setAddressesLoading(true));
    yield* asRecord('areas', lookUp);
  } catch {
  } finally {
    yield* put(actions.setAddressesLoading(false));
  }
}

function* loadStoreAreas() {
  const { data, error } = yield* call(() => userServiceClient.query({ query: GET_STORE_AREAS }));
  if (!data?.getStoreAreas?.length) throw error;
  yield* put(setStoreAreas(data.getStoreAreas));
  yield* put(actions.setProvinceDistrictListAction(groupStoreAreas(data.getStoreAreas)));
}

function* loadZipCodes() {
  const { data, error } = yield* call(() =>
    apolloClient.query({ query: GET_PROVICE_AND_DISTRICT_FROM_POSTAL_CODE }),
  );
  if (!data?.thailandZipCodes) throw error;
  yield* put(actions.setProvinceDistrictListAction(data.thailandZipCodes));
}

const getProvinceDistrictListSaga = () =>
  lookingUp(getFeatureToggle(BASKET_API_ENHANCEMENT) ? loadStoreAreas : loadZipCodes);

function* subDistrictsOf(districtId: string, zipCode: string) {
  if (getFeatureToggle(BASKET_API_ENHANCEMENT))
    return (
      getSubDistrictsByDistrictIdAndZipCodeFromStoreAreas(
        yield* select(selectStoreAreas),
        districtId,
        zipCode,
      ) ?? []
    );

  const { data, error } = yield* call(() =>
    apolloClient.query({ query: GET_SUBDISTRICT_BY_DISTRICT_ID, variables: { districtId } }),
  );
  if (!data?.getSubDistrictsByDistrictId) throw error;
  return data.getSubDistrictsByDistrictId;
}

function* getProvinceDistrictForPostalCodeSaga({
  payload,
}: ReturnType<typeof actions.getProvinceDistrictForPostalCodeAction>) {
  const { zipCode, provinceId } = payload;
  const candidates = (yield* select(selectProvinceDistrictList))?.filter(({ id }) => id === zipCode) ?? [];
  const entry =
    provinceId && candidates.length > 1
      ? candidates.find(({ province }) => province.id === provinceId)
      : candidates[0];
  if (!entry) return;

  const districts = entry.districts ?? [];
  const districtId =
    payload.districtId ?? (getFeatureToggle(BASKET_API_ENHANCEMENT) ? undefined : districts[0]?.id);
  const subDistricts = districtId ? yield* subDistrictsOf(districtId, zipCode) : [];
  const provinces = candidates.map(({ province }) => province);
  yield* put(
    actions.setCurrentProvinceAndDistrictAction({ ...entry, districts, provinces, districtId, subDistricts }),
  );
}

function* getSubDistrictsByDistrictIdSaga({
  payload: { districtId, zipCode },
}: ReturnType<typeof actions.getSubDistrictByDistrictIdAction>) {
  const current = yield* select(selectCurrentProvinceDistrict);
  const subDistricts = yield* subDistrictsOf(districtId, zipCode);
  yield* put(
    actions.setCurrentProvinceAndDistrictAction({ provinces: [], ...current, districtId, subDistricts }),
  );
}

/** Runs a lookup, and cancels it when the action `other` starts another lookup, because both lookups write the same record. */
const until = <Action>(other: { type: string }, lookUp: (action: Action) => Generator) =>
  function* (action: Action) {
    yield* race([call(lookingUp, () => lookUp(action)), take(other.type)]);
  };

const { getProvinceDistrictForPostalCodeAction: byPostalCode, getSubDistrictByDistrictIdAction: byDistrict } =
  actions;

export const areaSagas = [
  onLatest(actions.getProvinceDistrictListAction, getProvinceDistrictListSaga),
  onLatest(byPostalCode, until(byDistrict, getProvinceDistrictForPostalCodeSaga)),
  onLatest(byDistrict, until(byPostalCode, getSubDistrictsByDistrictIdSaga)),
];
