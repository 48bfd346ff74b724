import type { AreaModel, StoreAreaContract } from '@/clients/library/stores/types';

export enum MultiStoreShowModalType {
  /** No store delivers to the new area, and the basket is empty. */
  OOD = 'OOD',
  /** No store delivers to the new area, and the basket has products. */
  LocationChangeWithOOD = 'LocationChangeWithOOD',
  /** Another store delivers to the new area, and the basket has products. */
  LocationChange = 'LocationChangeWithoutError',
  default = '',
}

export enum StoreDeliveryType {
  Regular = 'regular',
  Express = 'express',
}

export const ZipcodeError = {
  OUT_OFF_AREA_ERROR: 'outOfArea',
  INVALID_CODE: 'invalidCode',
  DEFAULT_SOON_AREA: 'soon',
  /** The request to the service failed. */
  NOT_ASKED: 'notAsked',
} as const;

export const CONSTANTS = { ZIPCODE_MIN_LEN: 3, ZIPCODE_MAX_LEN: 5, SEARCH_ZIPCODE_DEBOUNCE_TIME: 500 };

export const DELIVERABLE = 'DELIVERABLE';
export const DEFAULT_SOON = 'SOON';
export const DEFAULT_NOT_DELIVERABLE = 'NOT_DELIVERABLE';

export const DELAY_BEFORE_SHOW_OUTSIDE_MODAL = 1000;
export const TOP_OF_BOTTOMSHEET = 48;

export const STORE_CODE_HAS_NOT_BEEN_FOUND_MESSAGE = 'Store code has not been found';
export const LOCATION_HAS_NOT_BEEN_FOUND_MESSAGE =
  'Unfortunately we were not able to identify your location. Please try reselect your zip-code.';

export type StoreArea = StoreAreaContract;
export type MultiStoreLocation = AreaModel;
export type ZipCodesOfStore = { storeCode: string; zipCodes: string[] };

/** A province, district or sub-district that the customer can choose. */
export type AreaChoice = {
  titleTh: string;
  titleEn: string;
  status: string;
  id: string;
  isEligibleForExpress?: boolean;
  /** The zip code. Only sub-districts have a zip code. */
  z?: string;
};

export const Step = { province: 0, district: 1, subdistrict: 2 } as const;
export type StepId = (typeof Step)[keyof typeof Step];

export type LocationStep = {
  id: StepId;
  title: string;
  subTitle: string;
  isActive: boolean;
  selectItemId: string;
  subtitleEn?: string;
  subtitleTh?: string;
};

export type StoreCodesResult = { storeCode?: string; error?: typeof ZipcodeError.OUT_OFF_AREA_ERROR };

export type StoreCodesRequest = {
  zipcode: number;
  subdistrict?: string;
  location?: MultiStoreLocation;
  hideSuccessMessage?: boolean;
};

/** Called with the chosen area. `subdistrict` is the area's name in the current language. */
export type OnSelectLocation = (zipcode: number, subdistrict: string, location: MultiStoreLocation) => void;
