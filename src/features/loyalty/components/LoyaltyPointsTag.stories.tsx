import type { Story } from '@/design/story';
import { LoyaltyPointsTag } from './LoyaltyPointsTag';

export const stories: Story[] = [
  {
    name: 'Balance, bare, loading and skeleton',
    render: () => (
      <>
        <LoyaltyPointsTag text="2,480" iconSize={16} />
        <LoyaltyPointsTag text="2,480" iconSize={16} isTextOnly />
        <LoyaltyPointsTag text="2,480" iconSize={16} loading />
        <LoyaltyPointsTag text="2,480" loading skeletonLoader />
      </>
    ),
  },
];
