import { WelcomePointsRewardModalContainer } from '@/features/loyalty/points/components/WelcomePointsRewardModalContainer';
import { ThankYouModalContainer } from '@/features/membership/business/components/ThankYouModalContainer';

/** The news that a customer may come home to. None of it is needed for the first frame. */
export const HomeModals = () => (
  <>
    <WelcomePointsRewardModalContainer />
    <ThankYouModalContainer />
  </>
);
