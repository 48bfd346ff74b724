import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { GET_WELCOME_POINTS_REWARD_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { navigate } from '@/navigation/navigationRef';
import { type RouteName, Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { setWelcomePointsRewardEarnedAction } from '../../actions';
import { selectIsWelcomePointRewarded } from '../../selectors';
import { WelcomePointsRewardModal } from './WelcomePointsRewardModal';

/**
 * Tells new members once about their welcome points. The home page and the More page both contain this component, but only the
 * visible page shows the modal.
 */
export function WelcomePointsRewardModalContainer({
  entryPoint = Routes.Shopping,
}: {
  entryPoint?: RouteName;
}) {
  const dispatch = useDispatch();
  const isEnabled = useFeatureToggle(GET_WELCOME_POINTS_REWARD_ENABLED);
  const isRewarded = useAppSelector(selectIsWelcomePointRewarded);
  const isFocused = useIsFocused();
  if (!isEnabled || !isRewarded || !isFocused) return null;

  const close = () =>
    dispatch(setWelcomePointsRewardEarnedAction({ isWelcomePointRewarded: false, points: 0 }));

  function openDashboard() {
    close();
    dispatch(trackSDKEventAction(AnalyticsEvents.Loyalty.DASHBOARD_START, { entryPoint }));
    navigate(Routes.Loyalty, { screen: Routes.LoyaltyReview });
  }

  return (
    <WelcomePointsRewardModal
      openWelcomePointsRewardModal
      onWelcomePointsRewardModalClose={close}
      navigateToPointsDashboard={openDashboard}
    />
  );
}
