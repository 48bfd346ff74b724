import type { Story } from '../../story';
import { Barcode } from '.';

export const stories: Story[] = [
  { name: 'digits', render: () => <Barcode value="00100100100118" height={60} /> },
  { name: 'shrunk to fit', render: () => <Barcode value="VOUCHER-2027-0042" height={60} maxWidth={280} /> },
];
