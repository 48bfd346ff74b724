import type { Story } from '@/design/story';
import { LEDGER_FILTER_NAME } from '../../constants';
import { LoyaltyLedgerNoPoints } from './ledgerNotes';

export const stories: Story[] = [
  { name: 'default', render: () => <LoyaltyLedgerNoPoints type={LEDGER_FILTER_NAME.EARNED} /> },
];
