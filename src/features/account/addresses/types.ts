import type { DirectCheckoutRequest } from '@/features/checkout/types';
import type { AddressChoice, AddressFormValues } from '../types';

export type AddressListParams = {
  /** If true, the customer can select an address. */
  withCheckbox?: boolean;
  isDirectCheckout?: boolean;
  /** The purchase of a single product, for which the customer chooses an address here. */
  directCheckoutPayload?: DirectCheckoutRequest;
  /** If true, the form of the chosen address opens immediately, with its map. */
  editAddress?: boolean;
  /** Called when the customer has confirmed an address, before `onConfirm`. */
  onStart?: () => void;
  onConfirm?: (choice: AddressChoice) => void;
  onGoBack?: () => void;
};

/** `subdistrict` is the Thai name of the sub-district. */
export type OnAddressSaved = (newZipCode: number, addressId: string, subdistrict: string) => void;

export type AddressDetailsParams = {
  addressId?: string;
  addressIndex?: number;
  openMap?: boolean;
  initialZipCode?: boolean;
  onStart?: () => void;
  onClose?: () => void;
  onConfirm?: OnAddressSaved;
};

export type MapFullViewParams = {
  values: AddressFormValues;
  /** Whether the address has changed since its position was stored. The position may then be wrong. */
  addressModified: boolean;
  setAllCoords: (pinLatitude: number, pinLongitude: number, latitude: number, longitude: number) => void;
  initialDistrictId?: string;
  initialSubDistrictId?: string;
  initialZipCode?: string;
};
