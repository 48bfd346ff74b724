import { inLanguage, leaveStory, type Story } from '@/design/story';
import { BasketSections } from '@/features/orders/constants';
import { DeliveryFeeBanner } from './BasketList/states';
import { CheckoutSummary } from './CheckoutSummary';
import { DiscountSheet } from './CheckoutSummary/sheets';
import { BulkyDeliveryBottomSheet, ShipmentSupportBottomSheet } from './sheets/deliverySheets';
import { AddedProductsModal } from './sheets/stockSheets';

const sheet = { visible: true, onClose: leaveStory };

const refund = { created_date: '2025-02-05T07:30:00Z', amount: 120, status: BasketSections.REFUNDED };

export const stories: Story[] = [
  { name: 'not all added', fullScreen: true, render: () => <AddedProductsModal {...sheet} /> },
  {
    name: 'bulky delivery, first version',
    fullScreen: true,
    render: () => <BulkyDeliveryBottomSheet {...sheet} />,
  },
  {
    name: 'who delivers',
    fullScreen: true,
    render: () => <ShipmentSupportBottomSheet {...sheet} marketplaceType="Dropship_FBM" />,
  },
  {
    name: 'discounts',
    fullScreen: true,
    render: () => (
      <DiscountSheet
        {...sheet}
        promotions={[{ description: inLanguage('Buy 2, save 20 ฿', 'ซื้อ 2 ลด 20 ฿') }]}
      />
    ),
  },
  { name: 'fee banner', render: () => <DeliveryFeeBanner shippingFee={40} onPress={leaveStory} /> },
  {
    name: 'summary of an order',
    tap: 'order_summary_section_refunds_toggle',
    render: () => (
      <CheckoutSummary
        priceUnit="THB"
        subtotal={7200}
        shippingFee={0}
        total={7200}
        installment={{ interestRate: 0, monthlyInstallmentPeriod: 6, monthlyAmount: 1200 }}
        isOrderStatusUIBoostEnabled
        isRefundStatus
        refundRecords={{
          totalAmount: 240,
          records: [{ ...refund, status: BasketSections.REFUND_IN_PROGRESS }, refund],
        }}
      />
    ),
  },
];
