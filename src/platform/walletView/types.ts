import type { Ref } from 'react';
import type { View } from 'react-native';

/** The outcome of a wallet view, which the view reports once. If no field is set, the customer has cancelled. */
export type WalletOutcome = {
  /** The URL of the page with the payment barcode. */
  barcodeUrl?: string;
  /** A code that is set after the customer has linked the wallet. It can be exchanged for a token once. */
  authCode?: string;
  /** An error code, a colon and a description. */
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

/** Starts the mounted wallet view, or restarts it with new credentials. Needed only on Android. */
export type CreateFragment = (view: View | null) => void;
