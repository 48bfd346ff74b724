import { campaignConditions } from '../../campaignConditions';

export const conditions = campaignConditions({
  accumulation: 'Purchase conditions',
  redemption: 'Redeeming and using points',
  receipt: 'Receiving and using points',
  invitation:
    'This campaign is only for Tovak members who have been invited and have confirmed in the Tovak Qor app that they take part.',
  countedPurchases:
    'Only participating Tovak products count, bought with the member number that takes part in the campaign.',
  countedFreshFood:
    'Only participating fresh food products count, bought with the member number that takes part in the campaign.',
  cycle:
    'Purchases count from the first to the last day of each calendar month and are not carried over to the next.',
  exclusions:
    'These products do not take part: liquor, tobacco, baby and children food, drugs and goods that Tovak does not sell itself.',
  returns: 'Cancelled orders, returned products and refunded amounts do not count.',
  separateNumbers: 'Purchases with different member numbers cannot be added together.',
  payout:
    'Members receive their points on the 5th of the next month, by the tier that they hold at the end of the month.',
  pointValue:
    '1 point is worth 1 baht and can be used as a discount in the Tovak Qor app and at Tovak’s cashiers.',
  withholdingTax:
    '3% of the value of points from this campaign is withheld as tax, as the table below shows.',
  termsOfUse: [
    'Points stay valid for two calendar years from the day you receive them. Expired points cannot be claimed back.',
    'Points cannot be exchanged for cash or given as change.',
    'Points belong to the member number that takes part in the campaign and cannot be transferred.',
    'In the app, points cannot be used together with a coupon in the same order.',
    'The products sold by Tovak in an order must cost more than the points used.',
    'Members can see their counted purchases and their points in the Tovak Qor app.',
    'If an order is cancelled or products are returned after points were received, Tovak may adjust the points to the actual purchases.',
    'Tovak may suspend rights or take back points that were obtained by fraud or against these conditions.',
    'Tovak uses members’ personal data to run the campaign, in line with its privacy policy.',
    'If the conditions change or the campaign ends, Tovak will tell members in the app.',
    'For questions about counted purchases or points, please contact Tovak’s customer service.',
  ],
});
