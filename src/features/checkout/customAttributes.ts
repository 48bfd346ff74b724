import { CustomAttributeKey } from '@/features/basket/checkoutAttributes';
import { isENLocaleUsing } from '@/localisation/locale';
import { device } from '@/platform/device';

type Facts = {
  zip?: string;
  tovakMemberIdCardId?: string;
  isStandAloneCheckoutEnabled: boolean;
  basketSize?: number;
  totalFinalPriceToPay?: number;
};

export const getCheckoutCustomAttributes = (facts: Facts) => [
  { key: CustomAttributeKey.USER_ZIP_CODE, value: facts.zip ?? '' },
  { key: CustomAttributeKey.TOVAK_MEMBER_ID, value: facts.tovakMemberIdCardId ?? '' },
  { key: CustomAttributeKey.SOURCE, value: 'app' },
  { key: CustomAttributeKey.APP_VERSION, value: device.appVersion },
  { key: CustomAttributeKey.LOCALE, value: isENLocaleUsing() ? 'en-GB' : 'th-TH' },
  { key: CustomAttributeKey.API_VERSION, value: 'direct' },
  { key: CustomAttributeKey.FE_TYPE, value: facts.isStandAloneCheckoutEnabled ? 'SAC' : 'TXW' },
  { key: CustomAttributeKey.BASKET_SIZE, value: String(facts.basketSize ?? 0) },
  { key: CustomAttributeKey.BASKET_VALUE, value: String(facts.totalFinalPriceToPay ?? 0) },
  { key: CustomAttributeKey.DEVICE_OS, value: device.os },
];
