import { useState } from 'react';
import type { Story } from '@/design/story';
import { ScannableDigitalVoucher } from './ScannableDigitalVoucher';

function Sample() {
  const [isShown, setShown] = useState(true);
  return (
    <ScannableDigitalVoucher
      voucherNumber="1234567890"
      showModal={isShown}
      closeModal={() => setShown(false)}
    />
  );
}

export const stories: Story[] = [{ name: 'default', fullScreen: true, render: Sample }];
