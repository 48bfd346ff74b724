import { useAppSelector } from '@/core/storeHooks';
import { useLanguage } from '@/localisation/locale';
import { translator } from '@/localisation/translator';
import { OrderListStatus } from '../constants';
import { getOrderStatusV2Label, getOrderStatusV2LabelColor } from '../orderUtils/labels';
import { statusWithRefunds } from '../orderUtils/refunds';
import { selectIsPaymentChecked } from '../selectors';
import type { OrderSummary, OrderSummaryLine } from '../types';

type Lines = readonly OrderSummaryLine[] | undefined;

export const useOrderStatusIncludingRefundStatuses = (lines: Lines, status?: string) => ({
  statusIncludingRefundStatuses: statusWithRefunds(lines, status),
});

/**
 * Returns the status as text. While the payment of an unpaid order is being checked, returns "Checking payment" instead of
 * "Unpaid".
 */
export function useStatusText(orderName?: string, status?: string) {
  const language = useLanguage();
  const isChecked = useAppSelector((state) => selectIsPaymentChecked(state, orderName));
  return isChecked && status === OrderListStatus.UNPAID
    ? translator.t('payNow.checkingShort', { lng: language })
    : getOrderStatusV2Label(status, language);
}

export function useOrderStatusLabel({
  orderName,
  lineItems,
  status,
}: Pick<OrderSummary, 'orderName' | 'lineItems' | 'status'>) {
  const { statusIncludingRefundStatuses: shown } = useOrderStatusIncludingRefundStatuses(lineItems, status);
  return {
    statusLabel: useStatusText(orderName, shown),
    statusLabelColor: getOrderStatusV2LabelColor(shown),
  };
}
