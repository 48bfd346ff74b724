import { leaveStory, type Story } from '@/design/story';
import { WelcomePointsRewardBottomSheet } from './WelcomePointsRewardBottomSheet';

export const stories: Story[] = [
  {
    name: 'default',
    fullScreen: true,
    render: () => <WelcomePointsRewardBottomSheet open onClose={leaveStory} />,
  },
];
