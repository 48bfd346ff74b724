import type { RefObject } from 'react';
import type { WebViewNavigation } from '@/platform/webView/types';
import type { RequestPermissionResult } from '../../constants';
import type { Leave } from '../../hooks/useLeave';
import type { WebViewRef } from '../../messages';
import type { WebViewParams } from '../../types';

export type NavStateRef = RefObject<WebViewNavigation | undefined>;
export type CompletionStatus = 'completed' | 'pending';

/** What the screen hands down to the processors and the web view. */
export type ChainProps = {
  params: WebViewParams;
  /** Only of a checkout's page. */
  checkoutId?: string;
  /** Leads to where the user came from unless told otherwise. */
  leave: Leave;
  webViewRef: WebViewRef;
  /** The last page that the navigation processor let pass. */
  previousNavStateRef: NavStateRef;
  onNavStateRef(state: WebViewNavigation): void;
  onPreviousNavStateRef(state: WebViewNavigation): void;
  /** Steps back in the page's history where there is one, and otherwise leaves. */
  onClose(): void;
  onHeaderBack(url: string): void;
  /** Leaves whatever the page's history holds. */
  onCloseV2(): void;
  /** Leaves for another delivery area, with which the basket is read anew. */
  onMove(): void;
  onRequestLocation(status: RequestPermissionResult): void;
  onCheckoutOrderId(orderId: string): void;
  proceedCheckoutComplete(status: CompletionStatus): void;
  proceedLogout(): void;
  openURL(url: string): void;
};

export type WithNavigationHandler = ChainProps & { onNavigationStateChange(state: WebViewNavigation): void };
