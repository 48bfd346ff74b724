import type { Ref } from 'react';
import type { OnAddressSaved } from '../types';

/** Called with true to cancel the form, or with false to save it. */
export type FormCommand = (cancel: boolean) => void;

export type AddressFormProps = {
  /** Undefined for a new address. */
  addressId?: string;
  addressIndex?: number;
  /** Hides the form's buttons in the header. The parent must then have its own buttons, and close the form after a save. */
  hideHeaderButton?: boolean;
  formRef?: Ref<FormCommand>;
  initialZipCode?: boolean;
  /** Opens the map immediately if the stored address has no pin. */
  openMap?: boolean;
  /** Closes the form. By default, the form goes back to the previous screen. */
  onCancelForm?: () => void;
  onChangeValidForm?: (isValid: boolean) => void;
  /** Called after the address was saved, before `onConfirm`. */
  onStart?: () => void;
  onConfirm?: OnAddressSaved;
};

/** The differences between the two versions of the form. */
export type Generation = {
  /** If true, a new address is marked as the default address from the start. */
  startsAsDefault: boolean;
  /** If true, `onConfirm` is only called for a default address. */
  confirmsOnlyDefault: boolean;
  /**
   * If true, the area fields are enabled only after the customer has entered a postal code. If false, the customer can choose a
   * province first, which also sets the postal code.
   */
  needsPostalCode: boolean;
};
