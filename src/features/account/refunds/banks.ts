import type { TFunction } from 'i18next';
import type { CustomerBank } from '../types';

export const botCodesList = ['014', '025', '002', '030', '004', '006', '011', '024'] as const;

export const BANK_ACCOUNT_NUMBER_LENGTH = 21;

export const NO_ACCOUNT: CustomerBank = { bankName: '', accountName: '', accountNumber: '' };

/** The three texts of a stored record, and nothing else that came with it. */
export const accountOf = (record?: CustomerBank): CustomerBank => ({
  bankName: record?.bankName ?? '',
  accountName: record?.accountName ?? '',
  accountNumber: record?.accountNumber ?? '',
});

/** A bank is saved under the name that the customer saw; older records hold its code. */
export function shownBankName(t: TFunction, saved: string) {
  const code = botCodesList.find((listed) => listed === saved);
  return code ? t(`bankInfo.bankNameCodes.${code}`) : saved;
}
