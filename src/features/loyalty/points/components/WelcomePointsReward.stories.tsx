import { leaveStory, type Story } from '@/design/story';
import { WelcomePointsRewardBottomSheet } from './WelcomePointsRewardBottomSheet';
import { WelcomePointsRewardModalContent } from './WelcomePointsRewardModal';

export const stories: Story[] = [
  {
    name: 'Notice',
    fullScreen: true,
    render: () => (
      <WelcomePointsRewardModalContent
        onWelcomePointsRewardModalClose={leaveStory}
        navigateToPointsDashboard={leaveStory}
      />
    ),
  },
  {
    name: 'Sheet',
    fullScreen: true,
    render: () => <WelcomePointsRewardBottomSheet open onClose={leaveStory} />,
  },
];
