import { useLanguage } from '@/localisation/locale';
import { getOrderStatusV2Label, getOrderStatusV2LabelColor } from '../orderUtils/labels';
import { statusWithRefunds } from '../orderUtils/refunds';
import type { OrderSummaryLine } from '../types';

type Lines = readonly OrderSummaryLine[] | undefined;

export const useOrderStatusIncludingRefundStatuses = (lines: Lines, status?: string) => ({
  statusIncludingRefundStatuses: statusWithRefunds(lines, status),
});

export function useOrderStatusLabel(lines: Lines, status?: string) {
  const { statusIncludingRefundStatuses: shown } = useOrderStatusIncludingRefundStatuses(lines, status);
  return {
    statusLabel: getOrderStatusV2Label(shown, useLanguage()),
    statusLabelColor: getOrderStatusV2LabelColor(shown),
  };
}
