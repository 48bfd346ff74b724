/*
 * Shows the added-to-basket message in a full-screen story, through a real message host.
 */
import { FlashMessageHost } from '@/design/flashMessage/FlashMessageHost';
import { getDefaultMessageOptions } from '@/design/flashMessage/getDefaultMessageOptions';
import type { Story } from '@/design/story';
import { addedToBasketMessage } from './addedToBasketMessage';

/**
 * `autoHide: false` comes after the spread, so it wins over the message's own options.
 */
const lasting = () => getDefaultMessageOptions({ ...addedToBasketMessage(), autoHide: false });

export const stories: Story[] = [
  {
    name: 'added',
    fullScreen: true,
    waitMs: 600,
    // The host is null when React detaches the ref.
    render: () => <FlashMessageHost ref={(host) => host?.showMessage(lasting())} />,
  },
];
