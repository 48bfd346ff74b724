// Unused. Instead, `getOrderStatusOption` returns the title, colour and picture for the status of one order.
import { LOOKS, type Option, toOption } from '@/features/orders/orderUtils/statusHeader';
import { currentLanguage } from '@/localisation/translator';

export const getOrderStatusOptions = (language = currentLanguage()) =>
  Object.fromEntries(Object.entries(LOOKS).map(([name, look]) => [name, toOption(look, language)])) as Record<
    Option,
    ReturnType<typeof toOption>
  >;
