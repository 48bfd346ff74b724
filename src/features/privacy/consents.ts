import { ownValue } from '@/core/ownValue';
import { getConsentBoolValue } from '@/tracking/consent';
import {
  ConsentBadgeStatus,
  type ConsentOption,
  ConsentStatus,
  ConsentStatusOrder,
  ConsentTransactionStatus,
} from './types';

type Consents = readonly ConsentOption[];

export const extractConsentValue = (list: Consents, id: string) =>
  getConsentBoolValue(list.find((consent) => consent.id === id));

/** Returns the consent's position, counted from 1, or 0 if it is not in the list. */
export const getConsentIndex = (list: Consents, consent: ConsentOption) =>
  list.findIndex(({ id }) => id === consent.id) + 1;

export const showPDPAConsentPopup = (list: Consents) =>
  list.every(({ transactionStatus }) => String(transactionStatus) === ConsentTransactionStatus.NULL);

export const isNewUser = showPDPAConsentPopup;

export const getConsentOption = (consent: ConsentOption) => ({
  consentId: consent.id,
  consentValue: getConsentBoolValue(consent),
});

export const getConsentOptions = (list: Consents) => list.map(getConsentOption);

export const withAnswer = (consent: ConsentOption, given: boolean): ConsentOption => ({
  ...consent,
  transactionStatus: given ? ConsentTransactionStatus.ACTIVE : ConsentTransactionStatus.WITHDRAWN,
});

/** Returns the consents as the screen displays them: unsaved switches replace the saved answers. */
export const withTicks = (list: Consents, ticks: Record<string, boolean>) =>
  list.map((consent) => {
    const tick = ownValue(ticks, consent.id);
    return tick === undefined ? consent : withAnswer(consent, tick);
  });

/**
 * Returns a function that compares two consents by one field, for sorting. A value that is missing in `ConsentStatusOrder`
 * compares as equal to all others.
 */
const byOrderOf = (field: 'status' | 'transactionStatus') => (one: ConsentOption, other: ConsentOption) => {
  const [first, second] = [one, other].map((consent) => ownValue(ConsentStatusOrder, String(consent[field])));
  return first === undefined || second === undefined ? 0 : first - second;
};

/** Sorts the consents that still need the customer's attention to the top. */
export const sortConsents = (list: Consents) =>
  [...list].sort(byOrderOf('status')).sort(byOrderOf('transactionStatus'));

/** Returns the badge's label, or "" for no badge. */
export function shouldShowNewOrUpdateBadge({ status, transactionStatus }: ConsentOption) {
  if (transactionStatus === ConsentTransactionStatus.NOT_GIVEN) return ConsentBadgeStatus.NEW;
  return status === ConsentStatus.RETIRED ? ConsentBadgeStatus.UPDATED : '';
}
