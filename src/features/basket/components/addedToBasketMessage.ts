import type { FlashMessageOptions } from '@/design/flashMessage/types';
import { translator } from '@/localisation/translator';

/** A press anywhere on it leads to the basket. */
export const addedToBasketMessage = (onPress: () => void): FlashMessageOptions => ({
  type: 'success',
  icon: 'success',
  message: translator.t('basket.newAddToBasketFlow.addedToCart'),
  button: { title: translator.t('basket.newAddToBasketFlow.viewCart'), onPress },
  onPress,
});
