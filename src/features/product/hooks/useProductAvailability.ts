import type { JudgedProduct } from '@/clients/library/product/productStatusRules';
import { useAppSelector } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { selectUserAlcoholExpiryDate } from '@/features/membership/selectors';
import { describeAvailability, getProductStatus } from '../productUtils/availability';

/** Follows the location, the mode and the customer's licence; its user draws again only when the answer changes. */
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
