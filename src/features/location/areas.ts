import { compareTexts } from '@/core/compareTexts';
import { ownValue } from '@/core/ownValue';
import { LOCALE, type Locale } from '@/localisation/language';
import {
  DEFAULT_NOT_DELIVERABLE,
  DEFAULT_SOON,
  type MultiStoreLocation,
  type StoreArea,
  StoreDeliveryType,
} from './types';

type GroupedAreas = Record<string, MultiStoreLocation[]>;
type AreaQuery<Area> = { zipCode: string | number; subdistrict: string; areasList: Area[] };

export const toLocation = ({
  s,
  se,
  z,
  status,
}: Pick<StoreArea, 's' | 'se' | 'z' | 'status'>): MultiStoreLocation => ({
  subdistrict: s,
  subdistrictEn: se,
  zipcode: Number(z),
  status,
});

export const subdistrictName = (location: MultiStoreLocation, language: Locale) =>
  language === LOCALE.EN ? location.subdistrictEn : location.subdistrict;

export const offersExpress = (area: StoreArea) => area.stType?.includes(StoreDeliveryType.Express) ?? false;

/** Returns the reason why no area is served, if all areas have the same reason. */
export const sharedRefusal = (areas: { status: string }[]) =>
  ([DEFAULT_NOT_DELIVERABLE, DEFAULT_SOON] as const).find((refusal) =>
    areas.every(({ status }) => status === refusal),
  );

/** Groups the areas by zip code. A group contains each Thai sub-district name only once. */
export function getZipCodeAutoCompleteDataByAreasList(areasList: MultiStoreLocation[]) {
  const grouped: GroupedAreas = {};
  for (const area of areasList) {
    const group = grouped[area.zipcode] ?? [];
    if (!group.some(({ subdistrict }) => subdistrict === area.subdistrict)) group.push(area);
    grouped[area.zipcode] = group;
  }
  return grouped;
}

/**
 * Returns the areas of a zip code, deliverable areas first. The list is empty if delivery will start soon. Returns undefined if
 * the zip code is unknown or not served. `onStatus` receives the reason if no area is served.
 */
export function findAndMapTargetAutoCompleteAreaByZipCode(
  grouped: GroupedAreas | undefined,
  zipCode: string,
  onStatus?: (status?: string) => void,
): [[zipCode: string, areas: MultiStoreLocation[]]] | undefined {
  onStatus?.();
  const group = grouped && ownValue(grouped, zipCode);
  if (!group) return undefined;

  const refusal = sharedRefusal(group);
  if (!refusal) return [[zipCode, group.sort((one, other) => compareTexts(one.status, other.status))]];
  onStatus?.(refusal);
  return refusal === DEFAULT_SOON ? [[zipCode, []]] : undefined;
}

/**
 * Finds an area by its zip code and name. If no name matches, returns the first area of the zip code. Deliverable areas come
 * first.
 */
function getMultiStoreLocationByZipCodeAndSubdistrict({
  zipCode,
  subdistrict,
  areasList,
}: AreaQuery<MultiStoreLocation>) {
  const grouped = getZipCodeAutoCompleteDataByAreasList(areasList);
  const areas = findAndMapTargetAutoCompleteAreaByZipCode(grouped, String(zipCode))?.[0][1];
  return (
    areas?.find((area) => area.subdistrict === subdistrict || area.subdistrictEn === subdistrict) ??
    areas?.at(0)
  );
}

export {
  getMultiStoreLocationByZipCodeAndSubdistrict as getMultiStoreLocationByZipCodeAndSubdistrictAndAreasList,
};

/** Finds an area by its zip code and `subdistrict`, which is the Thai name, the English name or the id. */
export function findLocationByStoreAreasAndZipCodeAndSubdistrict({
  zipCode,
  subdistrict,
  areasList,
}: AreaQuery<StoreArea>) {
  const area = areasList.find(
    ({ z, s, se, sID }) => z === String(zipCode) && [s, se, sID].includes(subdistrict),
  );
  return area && toLocation(area);
}

export const getDistrictIdOfCurrentZipCodeLocation = (areas: StoreArea[], location?: MultiStoreLocation) =>
  location &&
  areas.find(
    ({ z, s, se }) =>
      z === String(location.zipcode) && (se === location.subdistrictEn || s === location.subdistrict),
  )?.dID;
