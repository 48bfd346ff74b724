export const alcohol = {
  message: {
    addMoreAlcohol: '<strong>Add {{volume}}L more</strong> to purchase.',
    minimumPurchase: 'Minimum 10L. / order',
    lessThan: 'Less than 10L.',
    cantUseVoucher: 'Voucher cannot be used in this order',
    cantUsePoints: 'Points cannot be used in this order',
    restrictionDescription:
      'Liquor, tobacco, baby and children food, drugs and goods not sold by Tovak are excluded from this activity.',
    productWillBeRemoved: 'Product(s) that is not available to purchase will be removed.',
  },
  title: {
    alcoProducts: 'Alcohol products',
    restrictionDescriptionModal: 'Conditions and limitation',
    alcoholSalesProhibited: 'Sorry, Alcohol sales is prohibited (Election day).',
    renewYouLicense: 'Please renew your expired license.',
    basketUpdate: 'Basket update',
    remove: 'Remove',
  },
  label: {
    'readT&C': 'Read buying terms',
    restricted: 'Restricted',
  },
};
