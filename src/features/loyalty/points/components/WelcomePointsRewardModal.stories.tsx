import { leaveStory, type Story } from '@/design/story';
import { WelcomePointsRewardModalContent } from './WelcomePointsRewardModal';

export const stories: Story[] = [
  {
    name: 'modal',
    fullScreen: true,
    render: () => (
      <WelcomePointsRewardModalContent
        onWelcomePointsRewardModalClose={leaveStory}
        navigateToPointsDashboard={leaveStory}
      />
    ),
  },
];
