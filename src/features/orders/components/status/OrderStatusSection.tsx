import { OrderListStatus } from '@/features/orders/constants';
import { hasArrived } from '@/features/orders/orderUtils/facts';
import { DeliveredLine, ProductsCancelled, StatusStrip } from './StatusStrip';
import { TrackDelivery } from './tracking';

type Props = { status?: string; isPaid?: boolean; trackingLink?: string };

export function OrderStatusSectionV2({ status, isPaid, trackingLink }: Props) {
  if (status === OrderListStatus.CANCELLED) return <ProductsCancelled />;
  const isShipped = status === OrderListStatus.SHIPPED;
  const isPreparing = status === OrderListStatus.BEING_PREPARED;

  return (
    <>
      {hasArrived(status) ? (
        <DeliveredLine />
      ) : (
        isPaid && (
          <StatusStrip
            isShipped={isShipped}
            isPreparing={isPreparing}
            isWaiting={!isShipped && !isPreparing}
          />
        )
      )}
      <TrackDelivery trackingLink={trackingLink} />
    </>
  );
}
