/** One sub-district. `s`, `d` and `p` name it, its district and its province in Thai; with "e" in English. */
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
  /** The delivery types that serve the area; only the REST lookups send them. */
  stType?: string[];
};

export type AreaModel = { subdistrict: string; subdistrictEn: string; zipcode: number; status: string };

export type StoreModel = {
  defaultStore?: boolean;
  name: string;
  /** Only when the delivery types were asked for. */
  storeDeliverySpeedTypes?: string[] | null;
  storeCode: string;
  /** Hours of the day. */
  expressDeliveryTimeFrame?: { to: number; from: number };
  newFlow?: boolean;
  sameDay?: boolean;
  warehouseStoreData?: { latitude: number; longitude: number } | null;
};

export type StoreInfoModel = { zipcode: string; subdistrict: string; stores: StoreModel[] };
