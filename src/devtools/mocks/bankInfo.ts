import type { CustomerBank } from '@/features/account/types';

const bank: CustomerBank = { accountNumber: '4051234567', accountName: 'Malee Srisuk', bankName: '014' };

export const bankInfoMockResponseData = { data: { getCustomerBankInfo: bank } };
/** @public */
export const bankInfoUpdateMockResponseData = { data: { updateCustomerBankInfo: bank } };
/** @public */
export const bankInfoSyncMockResponseData = { data: { syncCustomerBankInfoWithMedusa: bank } };
