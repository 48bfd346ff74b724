export const fresh = {
  label: {
    title: 'อาหารสด',
    storageInformation: 'การเก็บรักษาและการใช้งาน',
    expirationLimit: 'อายุสินค้า',
    expiryDays: 'วัน',
  },
  button: {
    seeAll: 'ดูทั้งหมด',
  },
};
