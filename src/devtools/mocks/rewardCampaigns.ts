import type { RewardCampaign } from '@/features/loyalty/types';

// This URL and the campaigns' dates are invalid on purpose, to check that the cards still render.
const PICTURE = 'src/core/assets/img/loyalty-reward-campaign-banner.png';

const differences: Partial<RewardCampaign>[] = [
  { vouchers: 1, maxVouchersPerUser: 5, expired: true },
  { vouchers: 3, maxVouchersPerUser: 5 },
  { vouchers: 1, maxVouchersPerUser: 1 },
  { oversubscribed: true },
  { expiring: true },
  {},
  {},
  {},
  { oversubscribed: true, expiring: true },
];

export const REWARD_CAMPAIGNS_MOCK: RewardCampaign[] = differences.map((own, index) => ({
  id: '2134',
  headingEn: 'special campaign',
  headingTh: 'special campaign[TH]',
  subHeadingEn: 'sub header of special campaign',
  subHeadingTh: 'sub header of special campaign[TH]',
  descriptionEn: 'description of special campaign',
  descriptionTh: 'description of special campaign[TH]',
  points: 100,
  isActive: true,
  startDate: '10 july',
  endDate: '20 july',
  campaignImageEn: PICTURE,
  campaignImageTh: PICTURE,
  campaignId: String(index + 1),
  maxVouchersPerCampaign: 10,
  campaignBannerEn: PICTURE,
  campaignBannerTh: PICTURE,
  hasVoucher: true,
  vouchers: 0,
  maxVouchersPerUser: 10,
  oversubscribed: false,
  expiring: false,
  expired: false,
  ...own,
}));
