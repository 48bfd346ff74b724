import type { PropsWithChildren } from 'react';
import { usePreventGesturesInNestedStack } from '../hooks/screenHooks';
import { appRouter } from '../routers';
import { Routes } from '../routes';
import { NO_HEADER, StackNavigator, screen, titled } from './Stack';

/** A stack that covers the tabs. Its screens render their own headers. */
function FeatureStack({ children }: PropsWithChildren) {
  return (
    <StackNavigator UNSTABLE_router={appRouter} screenOptions={NO_HEADER}>
      {children}
    </StackNavigator>
  );
}

export function BusinessOnboardingNavigation() {
  return (
    <FeatureStack>
      {screen(Routes.BusinessStart)}
      {screen(Routes.BusinessDetails)}
    </FeatureStack>
  );
}

export function LoyaltyNavigation() {
  usePreventGesturesInNestedStack([Routes.LoyaltyIntro]);
  return (
    <FeatureStack>
      {screen(Routes.LoyaltyRewardCenter)}
      {screen(Routes.LoyaltyReview)}
      {screen(Routes.LoyaltyIntro)}
      {screen(Routes.LoyaltyFAQ)}
      {screen(Routes.LoyaltyCampaignMegaLanding)}
      {screen(Routes.LoyaltyCampaignMegaLandingV2)}
      {screen(Routes.LoyaltyCampaignSpendingHistory)}
      {screen(Routes.LoyaltyCampaignDetail)}
      {screen(Routes.BasketQorPointsPromotions)}
      {/* This page also exists in the More tab, but opening it there would take the customer out of the sign-up for a
          campaign. */}
      {screen(Routes.PrivacyItem, titled())}
    </FeatureStack>
  );
}

export function LoyaltyRewardsCampaignNavigation() {
  return (
    <FeatureStack>
      {screen(Routes.LoyaltyRewardsCampaignReview)}
      {screen(Routes.LoyaltyRewardsCampaignDetail)}
    </FeatureStack>
  );
}
