import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentProps } from 'react';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { PERFORMANCE_IMPROVEMENTS_FLAG } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { colors } from '../tokens/colors';
import { type TabBarLook, TopTabBar } from './TopTabBar';

const Tabs = createMaterialTopTabNavigator();

export const TopTab = Tabs.Screen;

type NavigatorProps = ComponentProps<typeof Tabs.Navigator>;
type Props = Omit<NavigatorProps, 'screenOptions'> &
  TabBarLook & { screenOptions?: Exclude<NavigatorProps['screenOptions'], (...args: never[]) => unknown> };

/**
 * Shows pages that the customer can swipe, below a `TopTabBar` or the caller's own `tabBar`. Import it only from a screen that
 * is loaded lazily, because it imports the large pager library.
 */
export function TopTabs({ badges, inlineBadges, screenOptions, ...navigator }: Props) {
  const isLazy = useFeatureToggle(PERFORMANCE_IMPROVEMENTS_FLAG);

  return (
    <Tabs.Navigator
      initialLayout={isLazy ? { width: SCREEN_WIDTH } : undefined}
      tabBar={(bar) => <TopTabBar {...bar} badges={badges} inlineBadges={inlineBadges} />}
      screenOptions={{
        lazy: isLazy,
        sceneStyle: { backgroundColor: colors.tds_global_color_white },
        ...screenOptions,
      }}
      {...navigator}
    />
  );
}
