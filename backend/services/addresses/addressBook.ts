import { Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import { blankAddress, type StoredAddress, sampleAddresses } from '../../data/addresses';
import { findStoreArea, type StoreArea } from '../../data/stores';

type Owner = { id: string };
export type AddressInput = Partial<StoredAddress> & { province_id?: string; district_id?: string };

const state = memory(() => ({ books: { ...sampleAddresses }, nextId: 6001 }));

const bookOf = ({ id }: Owner) => state.books[id] ?? [];

export const provinceOf = ({ pID, pe, p }: StoreArea) => ({ id: pID, nameEn: pe, nameTh: p });
export const districtOf = ({ dID, de, d }: StoreArea) => ({ id: dID, nameEn: de, nameTh: d });
export const subDistrictOf = ({ sID, se, s }: StoreArea) => ({ id: sID, nameEn: se, nameTh: s });

function areaOf({ zip = '', subDistrict_id = '' }: AddressInput) {
  const area = findStoreArea(zip, subDistrict_id);
  if (!area) throw new Refusal(400, 'The sub-district does not lie in this postal code');
  return area;
}

function present(address: StoredAddress) {
  const area = areaOf(address);
  return {
    ...address,
    country: 'Thailand',
    province: { ...provinceOf(area), status: area.status },
    district: districtOf(area),
    subDistrict: subDistrictOf(area),
  };
}

export type Address = ReturnType<typeof present>;

export const addressesOf = (customer: Owner) => bookOf(customer).map(present);

export function addressOf(customer: Owner, id: string) {
  const address = addressesOf(customer).find((held) => held.id === id);
  if (!address) throw new Refusal(404, 'Address not found');
  return address;
}

/** The address fields that the app sends when it creates a checkout. */
export type SentAddress = Pick<StoredAddress, 'id' | 'firstName' | 'zip'> & {
  subdistrict: string;
  phone?: string;
} & Partial<Pick<StoredAddress, 'lastName' | 'address1' | 'address2' | 'company' | 'taxId'>>;

/** The address as the app sent it with the checkout, even if the stored address has changed in the meantime. */
export const addressAsSent = (customer: Owner, { id, phone, subdistrict, ...sent }: SentAddress) =>
  present({
    ...addressOf(customer, id),
    firstName: sent.firstName,
    lastName: sent.lastName ?? '',
    address1: sent.address1 ?? '',
    address2: sent.address2 ?? '',
    company: sent.company ?? '',
    taxId: sent.taxId ?? '',
    mobile: phone ?? '',
    zip: sent.zip,
    subDistrict_id: subdistrict,
  });

/** Stores an address. If it is the new default address, the previous one is no longer the default. */
function keep(customer: Owner, address: StoredAddress) {
  const book = bookOf(customer);
  const isNew = !book.some(({ id }) => id === address.id);
  state.books[customer.id] = (isNew ? [...book, address] : book).map((held) =>
    held.id === address.id ? address : { ...held, isDefault: held.isDefault && !address.isDefault },
  );
  return present(address);
}

/** Updates the address with this `id`. Without an `id`, adds a new address. */
export function saveAddress(
  customer: Owner,
  { province_id, district_id, ...input }: AddressInput,
  id?: string,
) {
  const held = id ? addressOf(customer, id) : { ...blankAddress, id: String(state.nextId++) };
  const { pID, dID, sID, z } = areaOf(input);
  if (province_id !== pID || district_id !== dID) {
    throw new Refusal(400, 'The province, district and sub-district do not belong together');
  }
  return keep(customer, { ...held, ...input, subDistrict_id: sID, zip: z });
}

export const markAsDefault = (customer: Owner, id: string) =>
  keep(customer, { ...addressOf(customer, id), isDefault: true });

export function deleteAddress(customer: Owner, id: string) {
  const address = addressOf(customer, id);
  state.books[customer.id] = bookOf(customer).filter((held) => held.id !== id);
  return address;
}
