import { WelcomePointsRewardModalContainer } from '@/features/loyalty/points/components/WelcomePointsRewardModalContainer';
import { ThankYouModalContainer } from '@/features/membership/business/components/ThankYouModalContainer';

/** The modals that may open on the home page. Their code is loaded after the first frame. */
export const HomeModals = () => (
  <>
    <WelcomePointsRewardModalContainer />
    <ThankYouModalContainer />
  </>
);
