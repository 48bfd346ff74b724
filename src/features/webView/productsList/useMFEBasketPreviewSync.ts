import { useEffect, useRef } from 'react';
import { useBasketPreview } from '@/features/basket/storedBasket';
import { postMessageToWebView, type WebViewRef } from '../messages';
import { NATIVE_MESSAGE_TYPE } from './constants';

/** Posts changes only: the page loads its first state itself. */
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
