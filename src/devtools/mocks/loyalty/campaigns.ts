import type { TierRow } from '@/features/loyalty/campaigns/signUpDetails';
import { CampaignTiersRewardType } from '@/features/loyalty/loyaltyEnums';
import type {
  CampaignRegistration,
  CertificateList,
  CustomerCampaignDetails,
} from '@/features/loyalty/types';
import { tovakCardNum } from './points';

const BRONZE_TEXTS = 'loyalty.pelvarSignUpDetails.tiers.bronze';

export const CAMPAIGN_TIER_CAROUSEL_ITEM_MOCK: TierRow[] = ['#EFCB47', '#A5A4A1', '#8145FF'].map(
  (borderColor) => ({
    icon: 'TierBronze',
    name: `${BRONZE_TEXTS}.name`,
    salesType: `${BRONZE_TEXTS}.salesType`,
    sales: ['20,000', '50,000'],
    currency: '฿',
    productTypes: `${BRONZE_TEXTS}.productType`,
    points: '100',
    rewardType: CampaignTiersRewardType.POINTS,
    borderColor,
  }),
);

export const getListCertificateId: Omit<CertificateList, 'customerName'> = {
  address: '12 ถนนเจริญกรุง แขวงบางรัก เขตบางรัก กรุงเทพมหานคร 10500',
  campaignName: 'PELVAR',
  cardNumber: tovakCardNum,
  certificates: [
    {
      maskedID: '110170023XXXX',
      certificateTypeID: 'CITIZEN_ID',
      checksum: '3fa9c07e'.repeat(16),
      valid: true,
    },
    { maskedID: '010555601XXXX', certificateTypeID: 'TAX_ID', checksum: 'b41d86e2'.repeat(16), valid: true },
  ],
};

const tier = (title: string, points: number, salesTarget: number) => ({
  code: title.toUpperCase(),
  title,
  iconURL: `${title}-Tier.png`,
  points,
  salesTarget,
});
const bronze = tier('Bronze', 200, 30_000);
const silver = tier('Silver', 500, 50_000);
const upperTiers = [silver, tier('Gold', 900, 75_000), tier('Platinum', 1500, 100_000)];
const withoutIcon = (card: typeof bronze) => ({ ...card, iconURL: null });

const RULES_TITLE = 'How monthly challenges work';
const RULES = [
  'Purchases count online and in the store.',
  'The tier that you hold when the month ends sets your reward.',
  'Points arrive on the 5th of the next month.',
  'Every month starts from zero.',
]
  .map((rule) => `<li>${rule}</li>`)
  .join('');

const challenges = [
  {
    campaignCode: 'PELVAR_MONTHLY_2025',
    name: 'Pelvar',
    picture: 'Pelvar',
    color: '#F26233',
    tiers: [withoutIcon(bronze), ...upperTiers],
  },
  {
    campaignCode: 'OSTELO_CLUB_MONTHLY_2025',
    name: 'Ostelo',
    picture: 'Ostelo-Club',
    color: '#509D61',
    tiers: [bronze, silver].map(withoutIcon),
  },
];

export const CAMPAIGN_2025_MOCK: CampaignRegistration[] = challenges.map(
  ({ campaignCode, name, picture, color }) => ({
    campaignCode,
    title: `The new ${name} challenge`,
    cardDesc: 'Earn up to 1,500 Qor points every month',
    bannerDesc: 'Climb four tiers and earn more with each one',
    iconURL: `${picture}-Logo.png`,
    rejoinText: 'Join again for this year’s rewards',
    cta: 'Rejoin program',
    registration: {
      title: `Get started with the ${name} challenge`,
      desc: 'The more you buy in a month, the more points you earn.',
      bannerURL: `${picture}-Banner.png`,
      highlights: {
        title: 'What’s new?',
        info: [
          '<b>Four tiers</b> to climb',
          'A <b>fixed reward</b> for each tier',
          'Up to <b>1,500 points</b> a month',
        ],
      },
      tierIdx: 0,
      label: { point: 'Points Earned', sales: 'Minimum Monthly Sales', points: 'points' },
    },
    tiers: [bronze, ...upperTiers],
    mechanic: { title: RULES_TITLE, info: `<p><strong>${RULES_TITLE}</strong></p><ol>${RULES}</ol>` },
    theme: { colors: { pointsTextColor: color } },
  }),
);

export const CAMPAIGN_DETAILS_2025_MOCK: CustomerCampaignDetails[] = challenges.map(
  ({ campaignCode, name, picture, color, tiers }) => ({
    campaignCode,
    campaignTitle: `${name} Challenge`,
    iconURL: `${picture}-Logo.png`,
    tiers,
    date: 'January 2025',
    progress: 15,
    current: { sales: 33_000, ...bronze, earn: 'You earn 200 points* this month' },
    next: {
      ...silver,
      earn: 'Reach Silver to earn 500 points*',
      tierSpend: 'Spend <b>17,000฿</b> more to reach <b>Silver</b>',
    },
    theme: { colors: { progressBarColor: color } },
    tax: '* Points are subject to 3% withholding tax',
    mechanic: `<p><strong>${RULES_TITLE}</strong></p><p></p><ul>${RULES}</ul>`,
  }),
);
