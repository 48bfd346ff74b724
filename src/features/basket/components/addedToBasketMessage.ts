import type { FlashMessageOptions } from '@/design/flashMessage/types';
import { translator } from '@/localisation/translator';

/** The message after a product was added. A press anywhere on the message calls `onPress`, which opens the basket. */
export const addedToBasketMessage = (onPress: () => void): FlashMessageOptions => ({
  type: 'success',
  icon: 'success',
  message: translator.t('basket.newAddToBasketFlow.addedToCart'),
  button: { title: translator.t('basket.newAddToBasketFlow.viewCart'), onPress },
  onPress,
});
