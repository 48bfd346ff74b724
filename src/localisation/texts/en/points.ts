/**
 * English text for spending loyalty points on a basket. Points and vouchers exclude each other
 * here: `messageDiscount` asks for points to be removed before using a voucher, and
 * `pointsDisabled` asks the reverse. `{{total}}` and `{{cardNumber}}` are filled in by the reader
 * of the text and must keep their names.
 */
export const points = {
  label: {
    discount: 'Discount',
    redeemPoints: 'Pay by points',
    totalPoints: '{{total}} points available',
    tovakPoints: 'Tovak Qor points',
    headingDiscount: 'Use Voucher',
    messageDiscount: 'Remove points from your basket to use vouchers',
    member: 'Member ID: {{cardNumber}}',
  },
  input: {
    placeholder: 'Points',
  },
  message: {
    pointsRedeeemed: 'Points applied successfully',
    pointsRestored: 'Point deleted successfully.',
    pointsDisabled: 'Remove the voucher from your basket to use points',
    pointsDeleted: 'Points deleted successfully.',
    removePointsToSwitchCard:
      'You have points applied in your basket with your current membership card. Remove points from basket to switch card.',
    pointsOnePValueError: 'Tovak product order value should be greater than applied Qor points',
  },
  button: {
    switchMember: 'Switch member',
    submit: 'Apply',
  },
  refund: 'Refund',
  reward: 'Reward',
};
