import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BASKET_SECTION_LIST_V2_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { formatPriceWithCurrency } from '@/core/money';
import { accessibility } from '@/design/accessibility';
import { useBasket } from '../../storedBasket';
import { CheckoutSummaryItem } from './CheckoutSummaryItem';
import { FeeTableSheet, SellerFeesSheet } from './sheets';
import type { CheckoutSummaryProps } from './types';

type Props = CheckoutSummaryProps & { shippingFee: number };

const DISPLAY_FEE = { accessibilityIdForValue: 'basket_summary_display_fee' };

function feeValues(props: Props, isV2: boolean, free: string) {
  const { shippingFee, oldShippingFee, priceUnit } = props;
  const fee = formatPriceWithCurrency(shippingFee, priceUnit);
  const oldFee = oldShippingFee ? formatPriceWithCurrency(oldShippingFee, priceUnit) : undefined;
  if (props.isStorePickup) return { value: fee, ...DISPLAY_FEE };
  if (!isV2) return { value: shippingFee ? fee : free, ...DISPLAY_FEE };
  if (props.isFreeShipping)
    return {
      value: oldFee ?? free,
      valueWithVoucher: free,
      ...DISPLAY_FEE,
      accessibilityIdForValueWithVoucher: 'basket_summary_original_fee',
    };
  return oldFee ? { value: oldFee, valueWithVoucher: fee } : { value: fee };
}

/** The row with the delivery fee. The info icon is only shown if there is a sheet that it can open. */
export function DeliveryRow(props: Props) {
  const { shippingFee, isFreeShipping, isStorePickup, deliveryInfo, sectionsInfo } = props;
  const { t } = useTranslation();
  const isV2 = useFeatureToggle(BASKET_SECTION_LIST_V2_ENABLED);
  const { freeShippingValue, prices } = useBasket().basket;
  const [isOpen, setOpen] = useState(false);

  const sheet = { visible: isOpen, onClose: () => setOpen(false), freeThreshold: freeShippingValue };
  const explanation =
    isV2 && sectionsInfo?.length ? (
      <SellerFeesSheet {...sheet} sections={sectionsInfo} />
    ) : (
      deliveryInfo && <FeeTableSheet {...sheet} {...deliveryInfo} />
    );
  const hasInfo =
    explanation && ((freeShippingValue && deliveryInfo) || shippingFee || prices?.shippingFee3P);

  return (
    <>
      <CheckoutSummaryItem
        {...accessibility('basket_summary_section_shipping_fee_field')}
        {...feeValues(props, isV2, t('basket.label.free'))}
        {...(props.isRejectedAtDoorStep && { value: formatPriceWithCurrency(0, props.priceUnit) })}
        separator
        title={t(isStorePickup ? 'basket.label.deliveryFee' : 'basket.label.delivery')}
        highlighted={(isFreeShipping || shippingFee === 0) && !isStorePickup}
        highlightedValueWithVoucher
        crossed={props.isCrossedShippingFee && !isFreeShipping}
        isPriceLoading={props.isPriceLoading}
        onInfoPress={hasInfo ? () => setOpen(true) : undefined}
        infoIconAccessibilityTitle="basket_summary_section_icon_on_delivery_fee_part"
      />
      {isOpen && explanation}
    </>
  );
}
