// These functions read the Redux store only when they are called. In components, use `useProductAvailability`, which updates
// when the Redux store changes.

import {
  getProductStatus as getStatusForStores,
  isExpressDeliveryProduct,
  isListedStatus,
  type JudgedProduct,
} from '@/clients/library/product/productStatusRules';
import { ENABLE_3P_OWNFLEET } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { selectMultiStoreError, selectMultiStoreStoreCodes } from '@/features/location/selectors';
import { ZipcodeError } from '@/features/location/types';
import {
  type AlcoholLicence,
  ProductAvailability,
  type ProductContract,
  ProductUnavailableReasonCodes,
} from '../types';
import { getSlabPricesWithZeroTierFromSlabPrices } from './formatProduct';

/**
 * The default is evaluated on each call, so the result follows the store's current state. Before
 * the Redux store has a state, the list is empty.
 */
export function getAllAvailableStores(state = storeFacade.getState()) {
  return state ? selectMultiStoreStoreCodes(state) : [];
}

/**
 * The first store in the list counts as the current one. Without stores the code is an empty
 * string, not undefined.
 */
export const getCurrentStoreCode = () => getAllAvailableStores()[0] ?? '';

/**
 * Adds the location and the product's own unavailable reason to the shared status rules. Selectors
 * must pass their `state`, so that the result belongs to the state being selected from. Without a
 * `customer` the alcohol licence is not judged.
 */
export function getProductStatus(
  product?: JudgedProduct,
  customer?: AlcoholLicence,
  isExpressMode?: boolean,
  state = storeFacade.getState(),
) {
  // The location error comes first and overrules everything else: outside the delivery area even a
  // missing or sold-out product is notDeliverable.
  if (state && selectMultiStoreError(state) === ZipcodeError.OUT_OFF_AREA_ERROR)
    return ProductAvailability.notDeliverable;
  // This reason overrules stock and store, so such a product is unavailable even if the rules
  // below would find it available.
  if (product?.unavailableReason?.code === ProductUnavailableReasonCodes.UNAVAILABLE_IN_KX9)
    return ProductAvailability.unavailable;
  return getStatusForStores(
    product,
    getAllAvailableStores(state),
    getFeatureToggle(ENABLE_3P_OWNFLEET),
    customer,
    isExpressMode,
  );
}

/**
 * Exactly one of the flags from `isAvailable` to `isUnavailable` matches a given status, and
 * `isDisabled` is the opposite of `isAvailable`. `isExpressAvailable` does not look at the status:
 * an express product that is out of stock still has it set in express mode.
 */
export const describeAvailability = (
  status: ProductAvailability,
  product?: JudgedProduct,
  isExpressMode = false,
) => ({
  status,
  isAvailable: status === ProductAvailability.available,
  isOutOfStock: status === ProductAvailability.outOfStock,
  isNotDeliverable: status === ProductAvailability.notDeliverable,
  isNotEligible: status === ProductAvailability.notEligible,
  isUnavailable: status === ProductAvailability.unavailable,
  isDisabled: status !== ProductAvailability.available,
  isExpressAvailable: isExpressMode && isExpressDeliveryProduct(product),
});

/**
 * Takes no state and reads the store at the moment of the call, so the result does not update by
 * itself.
 */
export const getProductAvailability = (
  product?: JudgedProduct,
  customer?: AlcoholLicence,
  isExpressMode?: boolean,
) => describeAvailability(getProductStatus(product, customer, isExpressMode), product, isExpressMode);

/**
 * The arrow function is needed: `filter` also passes the index and the array, which
 * `getProductStatus` would take as customer and express mode. As no customer is given, a missing
 * licence removes no alcohol here.
 */
export const filterAvailableAndOutOfStockProducts = <Product extends JudgedProduct>(
  products: readonly Product[],
) => products.filter((product) => isListedStatus(getProductStatus(product)));

/**
 * Returns the products for a carousel, with their tier prices. Unlike lists, carousels also show alcohol that the customer may
 * not buy.
 */
export function getProductsWithSlabTier(products: readonly ProductContract[], customer?: AlcoholLicence) {
  // Products that are notEligible are added to the listed ones, so passing a customer changes the
  // status of alcohol but does not remove it from the carousel.
  const shown = products.filter((product) => {
    const status = getProductStatus(product, customer);
    return isListedStatus(status) || status === ProductAvailability.notEligible;
  });
  // Each product is copied, so the input stays unchanged. The tiers are calculated from the
  // product's own prices and replace any `slabPricesWithZeroTier` it already had.
  return {
    products: shown.map((product) => ({
      ...product,
      slabPricesWithZeroTier: getSlabPricesWithZeroTierFromSlabPrices(
        product.slabPrices,
        product.displayPrice,
        product.originPrice,
      ),
    })),
  };
}
