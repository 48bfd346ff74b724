// Unused. Instead, the app uses `OrderPaymentStatusHeaderV2`, which has several boolean props instead of a status.
import type { ComponentProps } from 'react';
import { OrderPaymentStatusHeaderV2 } from '@/features/orders/components/payment/paymentStatusHeaders';
import type { OrderPaymentStatus } from '@/features/orders/constants';

type Props = ComponentProps<typeof OrderPaymentStatusHeaderV2>;

const BY_STATUS: Record<OrderPaymentStatus, Props> = {
  SUCCESS: {},
  ON_HOLD: {},
  PENDING: { isUnpaidStatus: true },
  EXPIRED: { isCancelledStatus: true },
  NOT_SUCCESSFUL: { isCancelledStatus: true },
  UNPAID: { isCancelledStatus: true, isPaid: true },
};

export const OrderPaymentStatusHeader = ({
  status,
  ...shared
}: Pick<Props, 'payByDate' | 'isCancelledBySeller' | 'sellerName'> & { status: OrderPaymentStatus }) => (
  <OrderPaymentStatusHeaderV2 {...shared} {...BY_STATUS[status]} />
);
