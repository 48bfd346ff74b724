import type { RouteName } from '@/navigation/routes';
import type { WebViewType } from './constants';

type PageParams = {
  type?: WebViewType;
  directUrl?: string;
  /** A translation key, or the title itself if it comes from a link or a service. */
  headerTitle?: string;
  isHeaderHidden?: boolean;
  /** Whether the screen closes after the customer has signed in, or has created or skipped a member id. */
  shouldWebViewClose?: boolean;
  prevRoute?: RouteName;
};

/** The parameters of `WebViewV2Screen`, which shows account pages. */
export type WebViewV2Params = PageParams & {
  prevRouteParams?: { flow?: string; productId?: string; [other: string]: unknown };
};

/** The parameters of `WebViewScreen`. If a header setting is given here, the page can't change it. */
export type WebViewParams = PageParams & {
  prevRouteParams?: object;
  /**
   * After a forced logout, the type of the page that was open before. If set, the back button does not use the page's history.
   */
  redirectTo?: WebViewType;
  selectedAddress?: { id?: string | null; zip?: string | null };
  isHeaderBackBtnEnabled?: boolean;
  isHeaderRightBtnEnabled?: boolean;
  /** True by default. */
  isIncognito?: boolean;
  /**
   * A handler that replaces the action of the header's back button. The close button also calls this handler, after closing the
   * screen.
   */
  onCloseHandler?: () => void;
  showSearchBar?: boolean;
  emailForForgotPasswordFlow?: string;
};

export type VideoPlayerParams = {
  /** The path and query of the player page on the message center's site. */
  url?: string;
  videoId?: string;
  videoImage?: string;
  videoToken?: string;
  sessionId?: string;
  deviceId?: string;
  appVersion?: string;
};
