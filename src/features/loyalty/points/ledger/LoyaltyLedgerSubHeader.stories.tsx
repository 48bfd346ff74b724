import { dateFormats } from '@/configuration/constants/dateFormats';
import type { Story } from '@/design/story';
import { useFormatDate } from '@/localisation/dates';
import { LoyaltyLedgerSubHeader } from './ledgerNotes';

function Sample() {
  const format = useFormatDate()(dateFormats.loyaltyLedgerlastUpdatedDate);
  return <LoyaltyLedgerSubHeader dateToShow={format(new Date())} />;
}

export const stories: Story[] = [{ name: 'default', render: Sample }];
