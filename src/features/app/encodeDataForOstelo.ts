import { toBase64 } from '@/core/base64';
import { storeFacade } from '@/core/storeFacade';

/** The customer's data for the hospitality portal, as a JSON text in Base64. */
export function encodeDataForOstelo() {
  const state = storeFacade.getState();
  const account = state?.account.data;
  const data = {
    userId: account?.customerId,
    phone: account?.customer?.phone || account?.customer?.mobile || '',
    tmid: state?.accountLinkage.cards?.find((card) => card.isDefault)?.cardNumber ?? '',
  };
  return toBase64(JSON.stringify(data));
}
