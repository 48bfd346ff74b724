import { appSdkClient } from '@/clients/library/appSdkClient';
import { CHECKOUT_STANDALONE_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { generateUrlWithParamsFromObject } from '@/configuration/utilities/urls';
import { updateDefaultAddressAction } from '@/features/account/actions';
import type { FullMailingAddress } from '@/features/account/types';
import { checkAppErrorAction } from '@/features/app/actions';
import {
  createDirectCheckoutAction,
  setCheckoutAction,
  startCheckoutProcessAction,
} from '@/features/checkout/actions';
import {
  getStoreCodesAction,
  setAreaSearchZipcodeListAction,
  setChangingDefaultAddressAndZipCodeLoading,
} from '@/features/location/actions';
import { findLocationByStoreAreasAndZipCodeAndSubdistrict } from '@/features/location/areas';
import { selectMultiStoreLocation, selectStoreAreaZipcodeList } from '@/features/location/selectors';
import { type Fields, fieldsOf, textOf } from '@/features/webView/messages';
import { isTHLocaleUsing, localizeCheckoutUrl } from '@/localisation/locale';
import { updateBasketStoreCodeAction } from '../actions';
import { TBasketEventMessage as Message } from './protocol';
import type { Arrival, Handler, Handlers } from './types';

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

async function areasOf(zip: string, { dispatch, state }: Arrival) {
  const held = selectStoreAreaZipcodeList(state);
  if (held[0]?.z === zip) return held;
  const areas = await appSdkClient.shop.stores.searchStoreByZipcodeRestApi(zip);
  if (!areas) throw new Error('The store service sent no areas');
  dispatch(setAreaSearchZipcodeListAction(areas));
  return areas;
}

async function moveTo(zip: string, subdistrict: string, arrival: Arrival) {
  const { dispatch, state } = arrival;
  const endChange = () => dispatch(setChangingDefaultAddressAndZipCodeLoading(false));
  const zipCode = Number(zip);
  const current = selectMultiStoreLocation(state);
  if (subdistrict === current?.subdistrict && zipCode === current.zipcode) return endChange();

  const areasList = await areasOf(zip, arrival);
  const location = findLocationByStoreAreasAndZipCodeAndSubdistrict({ zipCode, subdistrict, areasList });
  function callback() {
    dispatch(updateBasketStoreCodeAction());
    endChange();
  }
  dispatch(
    getStoreCodesAction({ zipcode: zipCode, subdistrict: location?.subdistrict ?? '', location, callback }),
  );
}

const handleUpdateZipAndSubdistrict: Handler = (message, arrival) => {
  const { id, zip, subDistrict } = addressIn(message);
  const onUpdate = () =>
    moveTo(textOf(zip), textOf(fieldsOf(subDistrict).nameTh), arrival).catch((failure) =>
      arrival.dispatch(checkAppErrorAction(failure)),
    );
  arrival.dispatch(updateDefaultAddressAction({ id: textOf(id), onUpdate }));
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
