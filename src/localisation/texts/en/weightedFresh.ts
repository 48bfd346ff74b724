/**
 * English text for products priced by their weight at delivery. `unitWithCount` and
 * `unitWithCount_other` form a singular and plural pair, as in '1 pc' and '3 pcs', so keep the
 * suffix and edit both together. The sub-points repeat the refund times for points, TrueMoney and
 * bank transfer given in the refund status messages, so a change to those times belongs in both
 * places.
 */
export const weightedFresh = {
  label: {
    weightedFresh: 'Weighted fresh',
    learnMore: 'Learn more',
    per: 'per',
    kg: 'kg',
    minimumOrder: 'Minimum order',
    addToBasket: 'Add to basket',
    updateBasket: 'Update basket',
    unitWithCount: '{{count}} pc',
    unitWithCount_other: '{{count}} pcs',
  },
  bannerInfo: 'Final price based on actual weight on delivery. Pay on delivery available.',
  bannerInfoShort: 'Final price based on actual weight on delivery.',
  popUpTitle: 'About Weighted Fresh products',
  weightedFreshInfoPoints: {
    point1:
      'The estimated pieces and prices shown are just an indication. The actual delivered pieces and final price may vary based on the actual weight on delivery.',
    point2:
      'The price will be adjusted and refunded (if pre-paid) to you based on the final weight at delivery.',
    point3: 'Refund amount will be issued to your payment method.',
    subPoint1: '1 business day for Qor points',
    subPoint2: '2 business days for TrueMoney',
    subPoint3: '5-7 business days for bank transfer',
    subPoint4: '30-45 days for credit card payment.',
    point4: '24 hour delivery available and you can choose slot at checkout.',
    point5: 'Fresh product are always packed on same day as your delivery.',
  },
};
