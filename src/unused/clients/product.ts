// Unused. Instead, `features/product/types` has the same types, under the names that the app uses.
import type {
  CollectionContract,
  CollectionPromotion,
  ProductMeasurementContract,
  SlabPricesContract,
  SlabPriceTierContract,
  UpchargeContract,
} from '@/features/product/types';

export const DELIVERY_ISO_ZONED_DATE_TIME_FORMAT = "yyyy/MM/dd'T'HH:mm:ssXXX";

export type ProductMeasurementModel = ProductMeasurementContract;
export type Collection = CollectionContract;
export type Promotion = CollectionPromotion;
export type SlabPricesModel = SlabPricesContract;
export type SlabPriceTierModel = SlabPriceTierContract;
export type UpchargeModel = UpchargeContract;
