/**
 * One sub-district. `s`, `d` and `p` are the Thai names of the sub-district, its district and its province. `se`, `de` and `pe`
 * are their English names.
 */
export type StoreAreaContract = {
  /** The zip code. */
  z: string;
  s: string;
  se: string;
  d: string;
  de: string;
  p: string;
  pe: string;
  sID: string;
  dID: string;
  pID: string;
  /** "DELIVERABLE", "SOON" or "NOT_DELIVERABLE". */
  status: string;
  st?: unknown;
  /** The delivery types that are available in the area. Only the REST lookups return this field. */
  stType?: string[];
};

export type AreaModel = { subdistrict: string; subdistrictEn: string; zipcode: number; status: string };

export type StoreModel = {
  defaultStore?: boolean;
  name: string;
  /** Only set if delivery types were requested. */
  storeDeliverySpeedTypes?: string[] | null;
  storeCode: string;
  /** The hours of the day between which the store delivers, such as 6 and 22. */
  expressDeliveryTimeFrame?: { to: number; from: number };
  newFlow?: boolean;
  sameDay?: boolean;
  warehouseStoreData?: { latitude: number; longitude: number } | null;
};

export type StoreInfoModel = { zipcode: string; subdistrict: string; stores: StoreModel[] };
