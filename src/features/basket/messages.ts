import { BC_RESTRICT_BASKET_SIZE } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { ownValue } from '@/core/ownValue';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import type { FlashMessageOptions, FlashMessageType } from '@/design/flashMessage/types';
import { type TextKey, translator } from '@/localisation/translator';
import { getBasketItemsLimit } from './basketUtils/totals';
import { DEFAULT_BASKET_LIMIT, UpdateBasketItemErrorTypes } from './constants';

export function showBasketMessage(
  type: FlashMessageType,
  message: string | null | undefined,
  options?: Partial<FlashMessageOptions>,
) {
  if (message) showFlashMessage({ type, icon: type, message, ...options });
}

/** Shows why a change failed. Without a `reason`, shows a general text. */
export const showUpdateFailure = (reason?: string | null) =>
  showBasketMessage('danger', reason || translator.t('basket.message.unableToAddToBasket'));

const LINE_ERROR_TEXTS = {
  [UpdateBasketItemErrorTypes.INTERNAL_ERROR]: 'basket.message.internalError',
  [UpdateBasketItemErrorTypes.INVALID_PRODUCT]: 'basket.message.invalidProduct',
  [UpdateBasketItemErrorTypes.INVALID_PRODUCT_QUANTITY]: 'basket.message.invalidProductQuantity',
  [UpdateBasketItemErrorTypes.INVALID_STORE_CODE]: 'basket.message.invalidStoreCode',
  [UpdateBasketItemErrorTypes.OUTSIDE_OF_DELIVERY_ZONE]: 'basket.message.outOfDeliveryZone',
  [UpdateBasketItemErrorTypes.ITEMS_MORE_THAN_THRESHOLD]: 'basket.message.itemsThresholdReached',
} as const satisfies Record<string, TextKey>;

/**
 * Returns the message for an error code, or undefined if the code is unknown. The message about a full basket contains the
 * maximum number of lines. If the app does not know the maximum, the message contains the current number of lines
 * (`lineCount`).
 */
export function mappingErrorTypeToMessage(code: string, lineCount: number) {
  const key = ownValue(LINE_ERROR_TEXTS, code);
  const maxItem = getFeatureToggle(BC_RESTRICT_BASKET_SIZE)
    ? getBasketItemsLimit()
    : lineCount || DEFAULT_BASKET_LIMIT;
  return key && translator.t(key, { maxItem });
}
