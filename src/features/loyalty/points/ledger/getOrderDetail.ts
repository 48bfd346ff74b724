import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import type { LedgerEntry } from '../../types';

/**
 * Opens the order of a ledger entry. The order number is built from the third character and the last 7 digits of the entry's
 * `orderId`.
 */
export function getOrderDetail(navigation: AppNavigation, { orderId }: Pick<LedgerEntry, 'orderId'>) {
  if (!orderId) return;
  const digits = orderId.slice(-7);
  const orderNumber = `TOVAKQOR${digits}-${orderId.charAt(2)}-1P`;
  navigation.navigate(Routes.OrderDetails, {
    orderId: orderNumber,
    orderNumber,
    orderName: `#${digits}`,
    previousRoute: Routes.LoyaltyLedger,
  });
}
