import { useEffect, useRef } from 'react';
import { useBasketPreview } from '@/features/basket/storedBasket';
import { postMessageToWebView, type WebViewRef } from '../messages';
import { NATIVE_MESSAGE_TYPE } from './constants';

/** Sends the basket preview to the page each time it changes. The page loads the first preview itself. */
export function useMFEBasketPreviewSync(handle: WebViewRef) {
  const preview = JSON.stringify(useBasketPreview());
  const known = useRef(preview);

  useEffect(() => {
    if (known.current === preview) return;
    known.current = preview;
    postMessageToWebView(handle, {
      type: NATIVE_MESSAGE_TYPE.updateBasketPreview,
      data: JSON.parse(preview),
    });
  }, [handle, preview]);
}
