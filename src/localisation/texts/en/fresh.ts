export const fresh = {
  label: {
    title: 'Fresh Products',
    storageInformation: 'Storage and Uses',
    expirationLimit: 'Expiration limit',
    expiryDays: 'Days',
  },
  button: {
    seeAll: 'See all',
  },
};
