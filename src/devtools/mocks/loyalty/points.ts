import type { LedgerEntry, LedgerMonth } from '@/features/loyalty/types';

export const tovakCardNum = '12345678956456';

const entry = (
  own: Pick<LedgerEntry, 'id' | 'debit' | 'credit' | 'channel' | 'created_at'>,
): LedgerEntry => ({
  orderId: '123456789',
  event_id: 'some-reference-id-01',
  reference_id: '123456789',
  customer_id: '5b0c7d1e-3f42-4a86-9c15-7e2d8a6f0b34',
  expires_at: '2025-01-01T23:59:59.000Z',
  status: 'CONFIRMED',
  e_id: '',
  event_name: '',
  event_type: '',
  ...own,
});

export const LEDGER_LIST_MOCK: LedgerMonth[] = [
  {
    ledgerPointList: [
      entry({
        id: '0d9a4c52-81e7-4b3f-a6d0-2c5f9e17b843',
        debit: 100,
        credit: 0,
        channel: 'TovakQor',
        created_at: '2022-11-18T04:20:00.000Z',
      }),
    ],
    startDate: '2022-11-01',
    endDate: '2022-11-30',
  },
  {
    ledgerPointList: [
      entry({
        id: 'c47e2b90-6a1d-4f58-8e33-91b0d5a7c2f6',
        debit: 0,
        credit: 10,
        channel: 'TovakQor1',
        created_at: '2022-12-06T08:45:00.000Z',
      }),
    ],
    startDate: '2022-12-01',
    endDate: '2022-12-30',
  },
];
