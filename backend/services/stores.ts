import { json } from '../core/replies';
import type { Request, Service } from '../core/types';
import {
  EXPRESS_HOURS,
  findStoreArea,
  type Store,
  storeAreas,
  storeByCode,
  stores,
  storesOfArea,
} from '../data/stores';

type StoresQuery = { zipcode: string; subdistrict: string; type?: 'All' | 'Regular' | 'Express' };

const servingStore = ({ storeCode, name, speed, sameDay, latitude, longitude }: Store, index: number) => ({
  storeCode,
  name,
  sameDay,
  defaultStore: index === 0,
  newFlow: true,
  storeDeliverySpeedTypes: [speed],
  expressDeliveryTimeFrame: speed === 'express' ? EXPRESS_HOURS : null,
  warehouseStoreData: { latitude, longitude },
});

function queryStores({ zipcode, subdistrict, type = 'Regular' }: StoresQuery) {
  const serving = storesOfArea(findStoreArea(zipcode, subdistrict)).filter(
    ({ speed }) => type === 'All' || speed === type.toLowerCase(),
  );
  return { zipcode, subdistrict, stores: serving.map(servingStore) };
}

const zipCodeByStore = () =>
  stores.map(({ storeCode }) => ({
    storeCode,
    zipCodes: [...new Set(storeAreas.filter(({ st }) => st.includes(storeCode)).map(({ z }) => z))],
  }));

function lookUpAreas({ url }: Request) {
  const { z = '', pID, dID } = Object.fromEntries(url.searchParams);
  const result = storeAreas.filter(
    (area) => area.z.startsWith(z) && (!pID || area.pID === pID) && (!dID || area.dID === dID),
  );
  return json({ result });
}

export const storeLookups: Service = {
  routes: [
    { method: 'GET', path: '/user/api/v1/store-areas', answer: lookUpAreas },
    {
      method: 'GET',
      path: '/delivery-slot-service/api/v1/store/is-same-day/*storeCode',
      answer: (_, { storeCode }) => json(storeByCode(storeCode)?.sameDay ?? false),
    },
  ],
  graphql: [
    {
      endpoints: ['marketplace'],
      schema: `
        enum StoreType { All Regular Express }
        type StoreHours { from: Int!, to: Int! }
        type StorePosition { latitude: Float!, longitude: Float! }
        type ServingStore {
          storeCode: String!, name: String!, defaultStore: Boolean!, newFlow: Boolean!, sameDay: Boolean!
          storeDeliverySpeedTypes: [String!], expressDeliveryTimeFrame: StoreHours, warehouseStoreData: StorePosition
        }
        type StoreInfo { zipcode: String!, subdistrict: String!, stores: [ServingStore!]! }
        type StoreZipCodes { storeCode: String!, zipCodes: [String!]! }
        extend type Query {
          queryStores(zipcode: String!, subdistrict: String!, type: StoreType): StoreInfo!
          zipCodeByStore: [StoreZipCodes!]!
        }
      `,
      resolvers: { queryStores, zipCodeByStore },
    },
    {
      endpoints: ['user'],
      schema: `
        type StoreArea {
          z: String!, s: String!, se: String!, d: String!, de: String!, p: String!, pe: String!
          sID: String!, dID: String!, pID: String!, status: String!, st: [String!]!
        }
        input ThailandAreaInput { z: String, pID: String, dID: String, sID: String }
        extend type Query {
          getStoreAreas(filter: ThailandAreaInput, suggestion: ThailandAreaInput, pageNo: Float, pageLength: Float): [StoreArea!]!
        }
      `,
      resolvers: { getStoreAreas: () => storeAreas },
    },
  ],
};
