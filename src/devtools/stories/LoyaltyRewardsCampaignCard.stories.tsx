import type { Story } from '@/design/story';
import { LoyaltyRewardsCampaignCard } from '@/features/loyalty/rewards/vouchers/LoyaltyRewardsCampaignCard';
import { REWARD_CAMPAIGNS_MOCK } from '../mocks/rewardCampaigns';

const [ended] = REWARD_CAMPAIGNS_MOCK;

export const stories: Story[] = [
  { name: 'default', render: () => ended && <LoyaltyRewardsCampaignCard campaign={ended} /> },
];
