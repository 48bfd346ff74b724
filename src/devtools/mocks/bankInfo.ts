import type { CustomerBank } from '@/features/account/types';

export const bank: CustomerBank = {
  accountNumber: '4051234567',
  accountName: 'Malee Srisuk',
  bankName: '014',
};

export const bankInfoMockResponseData = { data: { getCustomerBankInfo: bank } };
