import { CHECKOUT_STANDALONE_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { generateUrlWithParamsFromObject } from '@/core/urls';
import { deliverToAddressAction } from '@/features/account/actions';
import type { FullMailingAddress } from '@/features/account/types';
import {
  createDirectCheckoutAction,
  setCheckoutAction,
  startCheckoutProcessAction,
} from '@/features/checkout/actions';
import { type Fields, fieldsOf, textOf } from '@/features/webView/messages';
import { isTHLocaleUsing, localizeCheckoutUrl } from '@/localisation/locale';
import { TBasketEventMessage as Message } from './protocol';
import type { Handler, Handlers } from './types';

const handleGoToCheckout: Handler = (message, { dispatch }) => {
  const checkoutId = textOf(message.checkoutId);
  if (!checkoutId) return;
  const address = generateUrlWithParamsFromObject(currentEnvConfig[CHECKOUT_STANDALONE_URL], { checkoutId });
  dispatch(
    setCheckoutAction({ webUrl: localizeCheckoutUrl(address), isDirectCheckout: false, id: checkoutId }),
  );
  dispatch(startCheckoutProcessAction({ isOnAuthorised: false }));
};

function addressIn(message: Fields) {
  const address = fieldsOf(message.address);
  if (!textOf(address.id)) throw new Error('The basket page sent no address');
  return address;
}

const handleUpdateZipAndSubdistrict: Handler = (message, { dispatch }) => {
  const { id, zip, subDistrict } = addressIn(message);
  const choice = {
    addressId: textOf(id),
    newZipCode: Number(textOf(zip)),
    subdistrict: textOf(fieldsOf(subDistrict).nameTh),
  };
  dispatch(deliverToAddressAction({ ...choice, isSwitching: true, isCreatingNew: false }));
};

const handleDirectCheckout: Handler = (message, { dispatch, directCheckoutProduct: product }) => {
  if (!product) return;
  const address = addressIn(message);
  const { id, nameTh, nameEn } = fieldsOf(address.province);
  const province = id ? textOf(isTHLocaleUsing() ? nameTh : nameEn) : '';
  const selectedAddress = { ...address, province, phone: textOf(address.mobile) } as FullMailingAddress;
  dispatch(createDirectCheckoutAction({ product, selectedAddress }));
};

export const checkoutMessages: Handlers = {
  [Message.GO_TO_CHECKOUT]: handleGoToCheckout,
  [Message.UPDATE_ZIP_AND_SUBDISTRICT]: handleUpdateZipAndSubdistrict,
  [Message.DIRECT_CHECKOUT]: handleDirectCheckout,
};
