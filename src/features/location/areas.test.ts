import { storeAreas } from '@backend/data/stores';
import {
  findAndMapTargetAutoCompleteAreaByZipCode,
  findLocationByStoreAreasAndZipCodeAndSubdistrict,
  getDistrictIdOfCurrentZipCodeLocation,
  getMultiStoreLocationByZipCodeAndSubdistrictAndAreasList,
  getZipCodeAutoCompleteDataByAreasList,
} from './areas';

const area = (zipcode: number, name: string, status: string) => ({
  zipcode,
  subdistrict: `th ${name}`,
  subdistrictEn: name,
  status,
});

const areasList = [
  area(1, 'later', 'SOON'),
  area(1, 'never', 'NOT_DELIVERABLE'),
  area(1, 'now', 'DELIVERABLE'),
  { ...area(1, 'later', 'DELIVERABLE'), subdistrictEn: 'twin' },
  area(2, 'later', 'SOON'),
  area(3, 'never', 'NOT_DELIVERABLE'),
];

test.each([
  ['1', ['now', 'never', 'later'], [undefined]],
  ['2', [], [undefined, 'SOON']],
  ['3', undefined, [undefined, 'NOT_DELIVERABLE']],
  ['constructor', undefined, [undefined]],
])('the areas of zip code %s are %j', (zipCode, names, expectedStatuses) => {
  const statuses: unknown[] = [];
  const grouped = getZipCodeAutoCompleteDataByAreasList(areasList);
  const picked = findAndMapTargetAutoCompleteAreaByZipCode(grouped, zipCode, (status) =>
    statuses.push(status),
  );
  expect(picked?.[0][1].map(({ subdistrictEn }) => subdistrictEn)).toEqual(names);
  expect(statuses).toEqual(expectedStatuses);
});

test.each([
  [1, 'never', areasList[1]],
  ['1', 'th later', areasList[0]],
  [1, 'unknown', areasList[2]],
  [2, 'later', undefined],
  [3, 'never', undefined],
])('the national list gives the location of %s, %s', (zipCode, subdistrict, location) => {
  expect(getMultiStoreLocationByZipCodeAndSubdistrictAndAreasList({ zipCode, subdistrict, areasList })).toBe(
    location,
  );
});

test('an area is found by its Thai name, English name or id, but not by its zip code alone', () => {
  const find = (subdistrict: string) =>
    findLocationByStoreAreasAndZipCodeAndSubdistrict({ zipCode: 10240, subdistrict, areasList: storeAreas });
  const location = {
    zipcode: 10240,
    subdistrict: 'คลองกุ่ม',
    subdistrictEn: 'Khlong Kum',
    status: 'DELIVERABLE',
  };

  expect(['Khlong Kum', 'คลองกุ่ม', '102701', 'Si Lom'].map(find)).toEqual([
    location,
    location,
    location,
    undefined,
  ]);
  expect(getDistrictIdOfCurrentZipCodeLocation(storeAreas, location)).toBe('1027');
  expect(getDistrictIdOfCurrentZipCodeLocation(storeAreas, { ...location, zipcode: 10500 })).toBeUndefined();
});
