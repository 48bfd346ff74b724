import { inLanguage, leaveStory, type Story } from '@/design/story';
import { newBasketLine } from '@/features/basket/hooks/useChangeBasketQuantity';
import { sampleProduct } from '@/features/product/sampleProduct';
import { ProductUnavailableReasonCodes } from '@/features/product/types';
import { UnavailableItemsPopup } from './UnavailableItemsPopup';

function Unavailable() {
  const unavailableReason = { code: ProductUnavailableReasonCodes.UNAVAILABLE_IN_KX9, message: '' };
  const product = sampleProduct({ title: inLanguage('Jasmine rice', 'ข้าวหอมมะลิ'), unavailableReason });
  return (
    <UnavailableItemsPopup
      visible
      onClose={leaveStory}
      onSubmit={leaveStory}
      items={[newBasketLine(product, 1)]}
    />
  );
}

export const stories: Story[] = [{ name: 'default', fullScreen: true, render: Unavailable }];
