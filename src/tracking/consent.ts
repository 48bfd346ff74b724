import { type ConsentOption, ConsentTransactionStatus } from '@/features/privacy/types';

export const getConsentBoolValue = (consent?: ConsentOption) =>
  consent?.transactionStatus === ConsentTransactionStatus.ACTIVE;

/** Whether the first consent in the list is given. This is the consent to personalised tracking. */
export const isPDPAFirstConsentEnabled = (list?: readonly ConsentOption[]) => getConsentBoolValue(list?.[0]);
