import type { JudgedProduct } from '@/clients/library/product/productStatusRules';
import { useAppSelector } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { selectUserAlcoholExpiryDate } from '@/features/membership/selectors';
import { describeAvailability, getProductStatus } from '../productUtils/availability';

/**
 * Returns whether the customer can buy the product, and if not, why. Updates when the location, the express mode or the
 * customer's alcohol licence changes. The component renders again only if the result changes.
 */
export function useProductAvailability(product?: JudgedProduct) {
  const isExpressMode = useAppSelector(selectIsExpressMode);
  const status = useAppSelector((state) =>
    getProductStatus(
      product,
      { alcoholExpiryDate: selectUserAlcoholExpiryDate(state) },
      isExpressMode,
      state,
    ),
  );
  return describeAvailability(status, product, isExpressMode);
}
