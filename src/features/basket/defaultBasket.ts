import type { StoredBasket } from './types';

export const defaultBasket: StoredBasket = {
  basket: {
    id: '',
    deviceId: '',
    minimumSpend: 0,
    shippingFee: null,
    shippingRule: null,
    shippingFeeRules: [],
    shopifyId: '',
    voucherId: '',
    advancedPromotions: [],
    freeShippingValue: 0,
    items: [],
    mappedUnavailableItems: [],
    total: 0,
    subtotal: 0,
    discount: 0,
    priceUnit: '',
  },
};
