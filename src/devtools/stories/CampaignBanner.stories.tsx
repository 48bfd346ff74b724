import type { Story } from '@/design/story';
import { CampaignBanner } from '@/features/loyalty/rewards/vouchers/CampaignBanner';
import { REWARD_CAMPAIGNS_MOCK } from '../mocks/rewardCampaigns';

const Banners = ({ from, to }: { from: number; to: number }) =>
  REWARD_CAMPAIGNS_MOCK.slice(from, to).map((campaign) => (
    <CampaignBanner key={campaign.campaignId} campaign={campaign} />
  ));

export const stories: Story[] = [
  { name: 'default', render: () => <Banners from={0} to={1} /> },
  { name: 'oversubscribed and expiring', render: () => <Banners from={3} to={5} /> },
];
