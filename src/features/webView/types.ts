import type { RouteName } from '@/navigation/routes';
import type { WebViewType } from './constants';

type PageParams = {
  type?: WebViewType;
  directUrl?: string;
  /** A text's key, or a ready text from a link or a service. */
  headerTitle?: string;
  isHeaderHidden?: boolean;
  /** Lets a sign-in or a member-id step close the screen. */
  shouldWebViewClose?: boolean;
  prevRoute?: RouteName;
};

/** The account web view. */
export type WebViewV2Params = PageParams & {
  prevRouteParams?: { flow?: string; productId?: string; [other: string]: unknown };
};

/** The general web view. A header setting given here holds against what the page asks for. */
export type WebViewParams = PageParams & {
  prevRouteParams?: object;
  /** The type of the page that sent the user here. */
  redirectTo?: WebViewType;
  selectedAddress?: { id?: string | null; zip?: string | null };
  isHeaderBackBtnEnabled?: boolean;
  isHeaderRightBtnEnabled?: boolean;
  /** On unless given. */
  isIncognito?: boolean;
  /** Replaces the header's back press, and is called after its close press. */
  onCloseHandler?: () => void;
  showSearchBar?: boolean;
  emailForForgotPasswordFlow?: string;
};

export type VideoPlayerParams = {
  /** The player page's path and query on the message center's site. */
  url?: string;
  videoId?: string;
  videoImage?: string;
  videoToken?: string;
  sessionId?: string;
  deviceId?: string;
  appVersion?: string;
};
