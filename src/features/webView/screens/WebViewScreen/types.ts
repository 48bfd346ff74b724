import type { RefObject } from 'react';
import type { WebViewNavigation } from '@/platform/webView/types';
import type { RequestPermissionResult } from '../../constants';
import type { Leave } from '../../hooks/useLeave';
import type { WebViewRef } from '../../messages';
import type { WebViewParams } from '../../types';

export type NavStateRef = RefObject<WebViewNavigation | undefined>;
export type CompletionStatus = 'completed' | 'pending';

/** The props that the screen passes to `WebViewNavigationProcessor`, `WebViewMessageProcessor` and `WebView`. */
export type ChainProps = {
  params: WebViewParams;
  /** Set only for a checkout page. */
  checkoutId?: string;
  /** Closes the screen. Without a destination, the customer returns to the screen below. */
  leave: Leave;
  webViewRef: WebViewRef;
  /** The last page that was loaded. The page that ends the payment of an order is not stored here. */
  previousNavStateRef: NavStateRef;
  onNavStateRef(state: WebViewNavigation): void;
  onPreviousNavStateRef(state: WebViewNavigation): void;
  /** Goes back in the page's history if possible, and closes the screen otherwise. */
  onClose(): void;
  onHeaderBack(url: string): void;
  /** Closes the screen, without going back in the page's history. */
  onCloseV2(): void;
  /**
   * Closes the screen after the delivery area has changed. The basket is not loaded again, because the change of the area
   * already loads it.
   */
  onMove(): void;
  onRequestLocation(status: RequestPermissionResult): void;
  onCheckoutOrderId(orderId: string): void;
  proceedCheckoutComplete(status: CompletionStatus): void;
  proceedLogout(): void;
  openURL(url: string): void;
};

export type WithNavigationHandler = ChainProps & { onNavigationStateChange(state: WebViewNavigation): void };
