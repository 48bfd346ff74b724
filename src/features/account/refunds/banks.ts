import type { TFunction } from 'i18next';
import type { CustomerBank } from '../types';

export const botCodesList = ['014', '025', '002', '030', '004', '006', '011', '024'] as const;

export const BANK_ACCOUNT_NUMBER_LENGTH = 21;

export const NO_ACCOUNT: CustomerBank = { bankName: '', accountName: '', accountNumber: '' };

/** Returns only the three texts of the account, without the other fields of the record. */
export const accountOf = (record?: CustomerBank): CustomerBank => ({
  bankName: record?.bankName ?? '',
  accountName: record?.accountName ?? '',
  accountNumber: record?.accountNumber ?? '',
});

/** Returns the name of a bank. New records have the name that the customer saw, but older ones have the bank's code. */
export function shownBankName(t: TFunction, saved: string) {
  const code = botCodesList.find((listed) => listed === saved);
  return code ? t(`bankInfo.bankNameCodes.${code}`) : saved;
}
