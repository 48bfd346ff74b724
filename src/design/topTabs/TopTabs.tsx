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
 * Swipeable pages under a `TopTabBar`, or under a `tabBar` of the caller's. It brings the pager with it, so
 * import it only from a lazy screen.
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
