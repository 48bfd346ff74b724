import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { BASKET_SECTION_LIST_V2_ENABLED, POINTS_IN_BASKET_SUMMARY } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectAddressesLoadingState } from '@/features/account/selectors';
import { dismissInfoNotificationAction } from '@/features/app/actions';
import { refreshBasket } from '@/features/basket/changes';
import { BasketList } from '@/features/basket/components/BasketList';
import type { LineHandlers } from '@/features/basket/components/BasketList/Line';
import {
  DeliverySheet,
  ShipmentSupportBottomSheet,
} from '@/features/basket/components/sheets/deliverySheets';
import { FREE_SHIPPING_FEE_PRICE } from '@/features/basket/constants';
import type { Basket, BasketSection, DeliveryInfoRequest, QuantityAdjustment } from '@/features/basket/types';
import { appliedVoucherOf } from '@/features/basket/vouchers';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { figuresOf, oldShippingFeeOf } from './figures';
import { onRemoveVoucher } from './voucherHandlers';

type Props = {
  basket: Basket;
  sections: BasketSection[];
  quantityAdjustedItems: QuantityAdjustment[];
  loading: boolean;
  isPriceLoading: boolean;
  hasFailed: boolean;
  selectedProductID: string;
  lineHandlers: LineHandlers;
  onListEnd: (isAtEnd: boolean) => void;
  onTyping: () => void;
};

const browseCategories = () => navigate(Routes.Shopping, { screen: Routes.HomePage });
const refresh = () => refreshBasket();

/** The list of the basket's lines, with the sheets that the section headers open. */
export function List({ basket, quantityAdjustedItems, loading, ...list }: Props) {
  const dispatch = useDispatch();
  const [request, setRequest] = useState<DeliveryInfoRequest>();
  const [shipmentType, setShipmentType] = useState('');
  const areAddressesLoading = useAppSelector(selectAddressesLoadingState);
  const strikesFee = useFeatureToggle(BASKET_SECTION_LIST_V2_ENABLED);
  const showsBalance = useFeatureToggle(POINTS_IN_BASKET_SUMMARY);

  const { goods, total, shippingFee, minimumSpend } = figuresOf(basket);
  const summary = {
    total,
    subtotal: basket.prices?.totalOriginalPrice,
    discount: basket.prices?.roundedDiscountAmount,
    advancedPromotions: basket.advancedPromotions,
    priceUnit: basket.priceUnit,
    shippingFee,
    oldShippingFee: strikesFee ? oldShippingFeeOf(shippingFee, list.sections) : undefined,
    isFreeShipping: shippingFee === 0,
    deliveryInfo: { minimumSpend, shippingFeeRules: basket.shippingRule?.shippingRanges ?? [] },
    voucher: appliedVoucherOf(basket),
    onCloseVoucher: onRemoveVoucher,
    loyaltyPointsTotal: (showsBalance && basket.availableLoyaltyPoints) || 0,
    estimatedPoints: basket.estimatedPointsReceive ?? 0,
  };

  return (
    <>
      <BasketList
        {...list}
        items={basket.items}
        summary={summary}
        totalDisplayPricePostVoucher={goods}
        loading={loading || areAddressesLoading}
        updatedLines={quantityAdjustedItems.map(({ lineItem }) => lineItem)}
        freeShippingFeePrice={FREE_SHIPPING_FEE_PRICE}
        onRefresh={refresh}
        onSectionInfoPress={setShipmentType}
        onSectionInfoPressV2={setRequest}
        onCategoryListPress={browseCategories}
        onDeliveryFeeNotificationPress={() =>
          dispatch(dismissInfoNotificationAction({ basketDeliveryFee: false }))
        }
      />
      {request && (
        <DeliverySheet
          {...request}
          visible
          onClose={() => setRequest((held) => (held === request ? undefined : held))}
        />
      )}
      {!!shipmentType && (
        <ShipmentSupportBottomSheet
          visible
          marketplaceType={shipmentType}
          onClose={() => setShipmentType('')}
        />
      )}
    </>
  );
}
