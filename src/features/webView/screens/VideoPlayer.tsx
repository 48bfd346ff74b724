import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { isRetailerOrigin } from '@/configuration/environment';
import { useAppSelector } from '@/core/storeHooks';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { selectIsTabNavigationBarHidden } from '@/features/app/selectors';
import { openProduct } from '@/features/product/openProduct';
import { goBack } from '@/navigation/navigationRef';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import type { WebViewMessage } from '@/platform/webView/types';
import { Page } from '../components/Page';
import { PageHeader } from '../components/PageHeader';
import { ScreenFrame } from '../components/ScreenFrame';
import { WEBVIEW_MESSAGE_TYPE } from '../constants';
import { actOn, anyPage, type MessageRules, type PageMessage, parsePageMessage, textOf } from '../messages';
import { playerAddress } from '../video/videoPages';

/**
 * Opens the product that the page names. The page sends the product's code and id as "code-id". More text may follow after
 * another "-" or a "?".
 */
function showProduct({ data }: PageMessage) {
  const id = textOf(data.productId).split('?')[0]?.split('-')[1];
  if (id) openProduct({ id });
}

const rules: MessageRules = {
  [WEBVIEW_MESSAGE_TYPE.pdp_id]: { from: isRetailerOrigin, onlyOnSuccess: true, act: showProduct },
  [WEBVIEW_MESSAGE_TYPE.ON_CLOSE]: { from: anyPage, act: () => goBack() },
};

function onMessage(event: WebViewMessage) {
  try {
    actOn(rules, parsePageMessage(event));
  } catch {
    // Ignores the message, because video players send their own texts on the same channel.
  }
}

/** Hides the tab bar while the player is open, and shows it again if it was visible before. */
function useWithoutTabBar() {
  const dispatch = useDispatch();
  const [wasHidden] = useState(useAppSelector(selectIsTabNavigationBarHidden));
  useFocusEffect(() => {
    dispatch(setTabNavigationBarHidden(true));
  });
  useEffect(() => {
    if (!wasHidden) return () => void dispatch(setTabNavigationBarHidden(false));
  }, [dispatch, wasHidden]);
}

export function VideoPlayer({ route }: ScreenProps<typeof Routes.VideoPlayer>) {
  const url = playerAddress(route.params);
  // The close button is part of the page. If no page can be loaded, this header is the only way back.
  const header = <PageHeader onBack={goBack} />;
  useWithoutTabBar();

  return (
    <ScreenFrame>
      {!url && header}
      <Page url={url} allowsInlineMediaPlayback onMessage={onMessage} failureHeader={header} />
    </ScreenFrame>
  );
}
