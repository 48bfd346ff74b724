/**
 * An address as the user service stores it. The district and the province are not stored, because the sub-district determines
 * them.
 */
export type StoredAddress = {
  id: string;
  firstName: string;
  lastName: string;
  company: string;
  address1: string;
  address2: string;
  subDistrict_id: string;
  zip: string;
  mobile: string;
  email: string;
  taxId: string;
  branchId: string;
  deliveryInstructions: string;
  isDefault: boolean;
  latitude: number;
  longitude: number;
  // The position of the customer's pin on the map, or 0 without a pin.
  user_latitude: number;
  user_longitude: number;
};

export const blankAddress: Omit<StoredAddress, 'id' | 'subDistrict_id' | 'zip'> = {
  firstName: '',
  lastName: '',
  company: '',
  address1: '',
  address2: '',
  mobile: '',
  email: '',
  taxId: '',
  branchId: '',
  deliveryInstructions: '',
  isDefault: false,
  latitude: 0,
  longitude: 0,
  user_latitude: 0,
  user_longitude: 0,
};

const malee = { ...blankAddress, firstName: 'Malee', lastName: 'Srisuk', mobile: '0800001001' };

/** Sample addresses, by customer id. Only the first sample customer has any. */
export const sampleAddresses: Record<string, StoredAddress[]> = {
  '1001': [
    {
      ...malee,
      id: '5001',
      company: "Malee's Kitchen",
      address1: '88/12 Soi Lat Phrao 101',
      subDistrict_id: '100601',
      zip: '10240',
      email: 'malee@example.com',
      taxId: '0105500001001',
      branchId: '00000',
      deliveryInstructions: 'Kitchen door at the back, before 11:00',
      isDefault: true,
      latitude: 13.7862,
      longitude: 100.6338,
      user_latitude: 13.7865,
      user_longitude: 100.6341,
    },
    {
      ...malee,
      id: '5002',
      company: "Malee's Kitchen Si Lom",
      address1: '45 Convent Road',
      address2: 'Ground floor',
      subDistrict_id: '100402',
      zip: '10500',
    },
    {
      ...malee,
      id: '5003',
      company: "Malee's Storeroom",
      address1: '9 Soi Nawamin 14',
      subDistrict_id: '100601',
      zip: '10240',
    },
  ],
};
