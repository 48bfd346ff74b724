import type { RefObject } from 'react';
import type { WebViewNavigation } from '@/platform/webView/types';
import type { RequestPermissionResult } from '../../constants';
import type { Exit } from '../../hooks/useExit';
import type { WebViewRef } from '../../messages';
import type { WebViewParams } from '../../types';

export type NavStateRef = RefObject<WebViewNavigation | undefined>;
export type CompletionStatus = 'completed' | 'pending';

/** What the screen hands down to the processors and the web view. */
export type ChainProps = {
  params: WebViewParams;
  exit: Exit;
  webViewRef: WebViewRef;
  /** The last page that the navigation processor let pass. */
  previousNavStateRef: NavStateRef;
  onNavStateRef(state: WebViewNavigation): void;
  onPreviousNavStateRef(state: WebViewNavigation): void;
  onClose(fromSystemBack?: boolean, skipBasketReload?: boolean): void;
  onCloseV2(): void;
  onCloseToHome(): void;
  onRequestLocation(status: RequestPermissionResult): void;
  onCheckoutOrderId(orderId: string): void;
  proceedCheckoutComplete(status: CompletionStatus): void;
  proceedLogout(): void;
  openURL(url: string): void;
};

export type WithNavigationHandler = ChainProps & { onNavigationStateChange(state: WebViewNavigation): void };
