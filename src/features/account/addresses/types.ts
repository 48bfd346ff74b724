import type { DirectCheckoutRequest } from '@/features/checkout/types';
import type { AddressChoice, AddressFormValues } from '../types';

export type AddressListParams = {
  /** Selection mode. */
  withCheckbox?: boolean;
  isDirectCheckout?: boolean;
  /** A one-product checkout that waits for an address. */
  directCheckoutPayload?: DirectCheckoutRequest;
  /** Opens the chosen address with its map at once. */
  editAddress?: boolean;
  /** Called before `onConfirm`. */
  onStart?: () => void;
  onConfirm?: (choice: AddressChoice) => void;
  onGoBack?: () => void;
};

/** `subdistrict` is the Thai name. */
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
  /** The address was changed, so that the position which it holds may be another's. */
  addressModified: boolean;
  setAllCoords: (pinLatitude: number, pinLongitude: number, latitude: number, longitude: number) => void;
  initialDistrictId?: string;
  initialSubDistrictId?: string;
  initialZipCode?: string;
};
