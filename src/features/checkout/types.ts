import type { FullMailingAddress } from '@/features/account/types';
import type { Basket } from '@/features/basket/types';
import type { ProductContract } from '@/features/product/types';
import type { WebViewType } from '@/features/webView/constants';

export type CheckoutState = {
  id?: string;
  /** The checkout page. While it is set, a checkout is ready to be opened. */
  webUrl?: string;
  loading: boolean;
  /** One product bought directly, not the basket. */
  isDirectCheckout?: boolean;
  /** The last checkout whose order was told to the figures. */
  countedId?: string;
};

/** What the figures tell of an order. */
export type Purchase = { basket: Basket; checkoutId?: string; fromExpress: boolean; pzclickid: string };

export type CreatedCheckout = { id: string; checkoutURL: string };

export type CheckoutRequest = {
  /** The request follows a sign-in that began at the basket. */
  isOnAuthorised: boolean;
};

type CheckoutOrigin = {
  prevRoute?: string;
  prevRouteParams?: Record<string, unknown>;
  selectedAddress?: FullMailingAddress;
};

export type CheckoutStart = CheckoutRequest & { params?: CheckoutOrigin & { type?: WebViewType } };

export type DirectCheckoutRequest = CheckoutOrigin & {
  product: ProductContract;
  productQuantity?: number;
};
