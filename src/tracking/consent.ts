import { type ConsentOption, ConsentTransactionStatus } from '@/features/privacy/types';

export const getConsentBoolValue = (consent?: ConsentOption) =>
  consent?.transactionStatus === ConsentTransactionStatus.ACTIVE;

/** The top consent of the list stands for consent to personalised tracking. */
export const isPDPAFirstConsentEnabled = (list?: readonly ConsentOption[]) => getConsentBoolValue(list?.[0]);
