import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { REWARD_CENTER_DASHBOARD_ENTRY_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { ownValue } from '@/core/ownValue';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { SOURCE_EVENTS } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import {
  type Navigate,
  openCategory,
  openCollection,
  openFlexiPage,
  openLink,
  openProductTarget,
  openWebPage,
} from './targetActions';
import type { BannerTarget, BannerTargetType } from './targets';

// This file has four functions that create press handlers, each for one kind of content. Each function supports only some
// target types. Editors rely on this, so do not add more types.

export type PressAction = () => void;
type Target = BannerTarget | null | undefined;
type Actions = Partial<Record<BannerTargetType, (target: BannerTarget) => void>>;

function actionFor(target: Target, actions: Actions): PressAction | null {
  const open = ownValue(actions, target?.targetType ?? undefined);
  return target && open ? () => open(target) : null;
}

type Press = {
  target: Target;
  navigation: AppNavigation;
  index?: number;
  categories: CategoriesContract[];
  sourceEvent?: string;
};

/** Creates the press handler of a logo, tile or carousel. */
export function getOnPressFromTarget(press: Press & { module: string; currentPage?: string }) {
  const { navigation, index, categories, module, currentPage, sourceEvent } = press;
  const { navigate } = navigation;
  return actionFor(press.target, {
    PRODUCT_DETAIL: (to) => openProductTarget(to, { currentPage: currentPage || module, module, index }),
    COLLECTION: (to) => openCollection(to, navigate, sourceEvent),
    CATEGORY: (to) => openCategory(to, navigate, { categories, source: module, sourceEvent }),
    PAGE: (to) => openWebPage(to, navigate),
    EXTERNAL_PAGE: (to) => openLink(to, navigate),
    FLEXI_PAGE: (to) => openFlexiPage(to, navigation),
  });
}

/** Creates the press handler of a banner slide. */
export function onNavigateBannerTargetType(press: Press & { track: () => void }) {
  const { navigation, index, categories, sourceEvent, track } = press;
  const { navigate } = navigation;
  const module = ModulePageType.BannerList;
  const tracked =
    (open: (target: BannerTarget) => void, needs?: keyof BannerTarget) => (to: BannerTarget) => {
      if (needs && !to[needs]) return;
      track();
      return open(to);
    };
  const productOrigin = { currentPage: module, module, sourceEvent: SOURCE_EVENTS.TOP_BANNERS, index };

  return actionFor(press.target, {
    PRODUCT_DETAIL: tracked((to) => openProductTarget(to, productOrigin)),
    COLLECTION(to) {
      track();
      openCollection(to, navigate, sourceEvent);
    },
    CATEGORY: tracked(
      (to) => openCategory(to, navigate, { categories, source: module, sourceEvent }),
      'categoryHandle',
    ),
    PAGE: tracked((to) => openWebPage(to, navigate)),
    EXTERNAL_PAGE: tracked((to) => openLink(to, navigate)),
    LOYALTY_REWARDS_CAMPAIGN: tracked(() => navigate(Routes.LoyaltyRewardsCampaign)),
    FLEXI_PAGE: tracked((to) => openFlexiPage(to, navigation), 'pageHandle'),
  });
}

export const getHotdealOnPressFromTarget = (target: Target, navigation: AppNavigation) =>
  actionFor(target, {
    COLLECTION: ({ collectionName }) =>
      openCollection({ collectionName }, navigation.navigate, SOURCE_EVENTS.HOT_DEALS),
    PAGE: (to) => openWebPage(to, navigation.navigate),
    FLEXI_PAGE: (to) => openFlexiPage(to, navigation),
  });

export const getSingleBannerOnPressFromTarget = (
  target: Target,
  navigate: Navigate,
  rewardsCampaignTrackEvent?: () => void,
) =>
  actionFor(target, {
    COLLECTION: ({ collectionName }) =>
      openCollection({ collectionName }, navigate, SOURCE_EVENTS.SINGLE_BANNER),
    PAGE: (to) => openWebPage(to, navigate),
    EXTERNAL_PAGE: (to) => openLink(to, navigate, to.routeParams),
    LOYALTY_REWARDS_CAMPAIGN() {
      rewardsCampaignTrackEvent?.();
      if (getFeatureToggle(REWARD_CENTER_DASHBOARD_ENTRY_ENABLED))
        navigate(Routes.Loyalty, { screen: Routes.LoyaltyRewardCenter });
      else navigate(Routes.LoyaltyRewardsCampaign, {});
    },
  });
