import { pick } from '../pick';
import type { AreaModel, StoreAreaContract, StoreInfoModel, StoreModel } from './types';

export class AreaMapper {
  buildSingleArea({ s, se, z, status }: StoreAreaContract): AreaModel {
    return { subdistrict: s, subdistrictEn: se, zipcode: Number(z), status };
  }

  buildMultipleAreas(areas: StoreAreaContract[]) {
    return areas.map((area) => this.buildSingleArea(area));
  }
}

export class StoreMapper {
  buildSingleStore(store: StoreModel): StoreModel {
    const { expressDeliveryTimeFrame } = store;
    return {
      ...pick(store, ['defaultStore', 'name', 'storeDeliverySpeedTypes', 'storeCode']),
      ...(expressDeliveryTimeFrame && {
        expressDeliveryTimeFrame: pick(expressDeliveryTimeFrame, ['to', 'from']),
      }),
      ...pick(store, ['newFlow', 'sameDay', 'warehouseStoreData']),
    };
  }

  buildStoreInfo({ zipcode, subdistrict, stores }: StoreInfoModel): StoreInfoModel {
    return { zipcode, subdistrict, stores: stores.map((store) => this.buildSingleStore(store)) };
  }
}
