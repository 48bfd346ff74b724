import { View } from 'react-native';
import type { Story } from '@/design/story';
import { LoyaltyPointsLedgerRow } from '@/features/loyalty/points/ledger/LoyaltyPointsLedgerRow';
import { MonthHeading } from '@/features/loyalty/points/ledger/ledgerNotes';
import type { LedgerEntry } from '@/features/loyalty/types';
import { LEDGER_LIST_MOCK } from '../mocks/loyalty/points';

const entry: LedgerEntry = {
  id: '',
  orderId: null,
  event_id: '',
  debit: 0,
  credit: 100,
  channel: 'TovakQor App',
  reference_id: '1234567890',
  customer_id: '',
  expires_at: '2025-01-01T23:59:59.000Z',
  status: '',
  e_id: '',
  event_name: '',
  event_type: '',
  created_at: '2023-01-01T23:59:59.000Z',
};

const Months = () =>
  LEDGER_LIST_MOCK.map(({ startDate, ledgerPointList }) => (
    <View key={startDate}>
      <MonthHeading startDate={startDate} now={Date.now()} />
      {ledgerPointList.map((each) => (
        <LoyaltyPointsLedgerRow key={each.id} pointObject={each} />
      ))}
    </View>
  ));

export const stories: Story[] = [
  { name: 'default', render: () => <LoyaltyPointsLedgerRow pointObject={entry} /> },
  { name: 'two months of orders', render: Months },
];
