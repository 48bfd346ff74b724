import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { selectLastRead } from '@/core/records';
import { useAppSelector } from '@/core/storeHooks';
import {
  getProvinceDistrictForPostalCodeAction,
  getProvinceDistrictListAction,
  getSubDistrictByDistrictIdAction,
} from '../../actions';
import { selectCurrentProvinceDistrict, selectProvinceDistrictList } from '../../selectors';
import type { AddressFormValues, Area } from '../../types';
import { isNamed } from '../areas';

export const AREA_FIELDS = ['province', 'district', 'subdistrict'] as const;
export type AreaField = (typeof AREA_FIELDS)[number];
export type Areas = Record<AreaField, { options: Area[]; chosen?: Area }> & {
  /** Tries again what the pickers lack, when it could not be looked up. */
  retry?: () => void;
};

/** By id, what the pickers show for a postal code until the customer has picked, if it is among the options. */
export type Preferred = Partial<Record<'zipCode' | AreaField, string>>;

/** Nothing is guessed among several, nor takes the place of one that is no longer served: the customer chooses. */
const choose = (options: Area[], name: string, preferredId?: string) => ({
  options,
  chosen:
    options.find((area) => isNamed(area, name)) ??
    options.find(({ id }) => id === preferredId) ??
    (name || options.length > 1 ? undefined : options[0]),
});

/** The three pickers, derived from the postal code and the picks: the ids that are saved are those of the names shown. */
export function useAreas(values: AddressFormValues, start: Preferred): Areas {
  const dispatch = useDispatch();
  const list = useAppSelector(selectProvinceDistrictList);
  const current = useAppSelector(selectCurrentProvinceDistrict);
  const zipCode = values.postalCode;
  const preferred = start.zipCode === zipCode ? start : {};

  const entries = list?.filter(({ id }) => id === zipCode) ?? [];
  const province = choose(
    entries.map((entry) => entry.province),
    values.province,
    preferred.province,
  );
  const provinceId = province.chosen?.id;
  const districts = entries.find((entry) => entry.province.id === provinceId)?.districts ?? [];
  const district = choose(districts, values.district, preferred.district);
  const districtId = district.chosen?.id;
  const isLookedUp = !!districtId && current?.id === zipCode && current.province?.id === provinceId;
  const subDistricts = isLookedUp && current.districtId === districtId ? current.subDistricts : [];

  // The list is asked for at sign-in, which may have failed.
  const hasList = list !== null;
  useEffect(() => {
    if (!hasList) dispatch(getProvinceDistrictListAction());
  }, [hasList, dispatch]);

  function lookUp() {
    if (!districtId) return;
    const place = { zipCode, districtId };
    dispatch(
      isLookedUp
        ? getSubDistrictByDistrictIdAction(place)
        : getProvinceDistrictForPostalCodeAction({ ...place, provinceId }),
    );
  }
  const followPlace = useEffectEvent(lookUp);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each place has sub-districts of its own
  useEffect(() => followPlace(), [zipCode, districtId]);

  const isLacking = !hasList || (!!districtId && subDistricts.length === 0);
  const hasFailed = useAppSelector(selectLastRead('areas')) === 'failed' && isLacking;
  const retry = () => (hasList ? lookUp() : dispatch(getProvinceDistrictListAction()));
  return {
    province,
    district,
    subdistrict: choose(subDistricts, values.subdistrict, preferred.subdistrict),
    retry: hasFailed ? retry : undefined,
  };
}
