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
  /** Loads the missing areas again. Undefined if no load has failed. */
  retry?: () => void;
};

/**
 * The ids of the areas to select for `zipCode` until the customer picks others. Ids that are not among the options are ignored.
 */
export type Preferred = Partial<Record<'zipCode' | AreaField, string>>;

/**
 * Returns the options of an area field, and the chosen option. If there are several options, or if the stored area is no longer
 * an option, the customer must choose.
 */
const choose = (options: Area[], name: string, preferredId?: string) => ({
  options,
  chosen:
    options.find((area) => isNamed(area, name)) ??
    options.find(({ id }) => id === preferredId) ??
    (name || options.length > 1 ? undefined : options[0]),
});

/**
 * The options and the chosen area of the three area fields. They are derived from the postal code and the customer's picks, so
 * the saved ids always match the displayed names.
 */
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

  // Loads the list of areas if it could not be loaded at the sign-in.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: each district has its own sub-districts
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
