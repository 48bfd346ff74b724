import type { Ref } from 'react';
import type { View } from 'react-native';

/** A view reports one outcome. Without any of these, the customer has backed out. */
export type WalletOutcome = {
  /** The page with the payment barcode. */
  barcodeUrl?: string;
  /** Good for one token, after a link. */
  authCode?: string;
  /** A code, a colon and a description. */
  onError?: string;
};

export type WalletViewProps = {
  /** The customer's national id. */
  tovakId?: string;
  tmnAccessToken: string;
  tmnClientId?: string;
  tmnMobileNumber?: string;
  onChange: (event: { nativeEvent: WalletOutcome }) => void;
  ref?: Ref<View>;
};

/** Starts the mounted view, or starts it over with new credentials. Only Android needs it. */
export type CreateFragment = (view: View | null) => void;
