import { ownValue } from '@/core/ownValue';
import { fieldsOf, textOf } from '@/features/webView/messages';
import { type TextKey, translator } from '@/localisation/translator';
import { goBack } from '@/navigation/navigationRef';
import { basketMayHaveChangedAction, writeBasketAction } from '../actions';
import { showAlcoholTnCPage } from '../alcoholTerms';
import { mapBasketData } from '../mapping';
import { showBasketMessage, showUpdateFailure } from '../messages';
import { selectBasketPreview } from '../selectors';
import type { ServiceBasket } from '../types';
import { checkoutMessages } from './checkoutMessages';
import { loyaltyMessages } from './loyaltyMessages';
import { productMessages } from './productMessages';
import { TBasketEventMessage as Message, TBasketError } from './protocol';
import { quantitiesIn } from './quantities';
import type { Arrival, Handler, Handlers } from './types';

/** The messages for known error codes. All other codes have a general message. */
const ERROR_TEXTS = {
  [TBasketError.INVALID_PRODUCT]: 'basket.message.invalidProduct',
  [TBasketError.INVALID_PRODUCT_QUANTITY]: 'basket.message.invalidProductQuantity',
  [TBasketError.INVALID_STORE_CODE]: 'basket.message.invalidStoreCode',
  [TBasketError.OUTSIDE_OF_DELIVERY_ZONE]: 'basket.message.outOfDeliveryZone',
  [TBasketError.ITEMS_MORE_THAN_THRESHOLD]: 'basket.message.unableToAddMoreProducts',
} as const satisfies Record<string, TextKey>;

const handleBasketErrors: Handler = ({ error, message }, { state }) => {
  if (textOf(message)) return showUpdateFailure(textOf(message));
  if (error === TBasketError.QUANTITY_MORE_THAN_MAX_ALLOWED) return;
  const key = ownValue(ERROR_TEXTS, textOf(error));
  showUpdateFailure(key && translator.t(key, { basketSizeThreshold: selectBasketPreview(state).length }));
};

const storePageBasket: Handler = ({ data }, { dispatch, state }) => {
  // Without this check, a message without lines would be stored as an empty basket.
  if (!Array.isArray(fieldsOf(data).basketItems)) throw new Error('The basket page sent no basket');
  const basket = data as ServiceBasket;
  dispatch(writeBasketAction({ data: mapBasketData(basket) }));
  const known = quantitiesIn({ basketItems: selectBasketPreview(state) });
  if (quantitiesIn(basket) !== known) dispatch(basketMayHaveChangedAction());
};

const HANDLERS: Handlers = {
  ...checkoutMessages,
  ...productMessages,
  ...loyaltyMessages,
  [Message.BASKET_REFRESHED]: storePageBasket,
  [Message.SHOW_BASKET_ERROR]: handleBasketErrors,
  [Message.SHOW_BASKET_INFO_TOAST]: ({ message }) => showBasketMessage('info', textOf(message)),
  [Message.SHOW_BASKET_SUCCESS_TOAST]: ({ message }) => showBasketMessage('success', textOf(message)),
  [Message.CLOSE_BASKET_DRAWER]: goBack,
  [Message.GO_TO_HOME_PAGE]: goBack,
  [Message.ALCO_TERMS_AND_CONDITIONS_PRESS]: showAlcoholTnCPage,
};

/** Handles a message from the basket's web page. Throws if the message lacks required data. Ignores unknown types. */
export function handleBasketViewPostMessage(sent: unknown, arrival: Arrival) {
  const message = fieldsOf(sent);
  ownValue(HANDLERS, textOf(message.type))?.(message, arrival);
}
