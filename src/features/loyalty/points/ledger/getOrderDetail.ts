import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import type { LedgerEntry } from '../../types';

/** Opens an entry's order. The ledger's own id holds the order's part in third place and its digits at the end. */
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
