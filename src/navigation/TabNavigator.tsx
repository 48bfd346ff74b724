import type { BottomTabNavigationEventMap } from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type Descriptor,
  type NavigationHelpers,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { memo, type ReactElement, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { sharedStyles } from '@/design/sharedStyles';
import { TabScreen, TabScreens } from '@/platform/tabScreens';

type State = TabNavigationState<ParamListBase>;
type Events = BottomTabNavigationEventMap;

type TabOptions = {
  tabBarStyle?: StyleProp<ViewStyle>;
  /** If true, the tab renders at the start, and not only when it is first opened. */
  isReady?: boolean;
  /** Unmounts the tab's screens when another tab is chosen, but not when a page covers the tabs. */
  isDropped?: boolean;
  /** If true, the tab's screens stay mounted, because the customer has typed something there that is not saved yet. */
  isHeld?: boolean;
};
type TabDescriptor = Descriptor<TabOptions, NavigationProp<ParamListBase>, RouteProp<ParamListBase>>;

export type TabBarProps = {
  state: State;
  descriptors: Record<string, TabDescriptor>;
  navigation: NavigationHelpers<ParamListBase, Events> & TabActionHelpers<ParamListBase>;
};

type Props = DefaultNavigatorOptions<ParamListBase, string | undefined, State, TabOptions, Events, unknown> &
  TabRouterOptions & { tabBar: (props: TabBarProps) => ReactElement };

const Scene = memo(({ descriptor, isChosen }: { descriptor: TabDescriptor; isChosen: boolean }) => (
  <TabScreen isChosen={isChosen}>{descriptor.render()}</TabScreen>
));

/**
 * Replaces React Navigation's own tab view, which measures, animates and renders twice for features that this app does not use.
 */
function TabNavigator({ tabBar, ...props }: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TabOptions,
    Events
  >(TabRouter, props);
  const chosen = state.routes[state.index]?.key ?? '';
  const [visited, setVisited] = useState([chosen]);
  if (!visited.includes(chosen)) setVisited([...visited, chosen]);

  return render(
    <View style={sharedStyles.flex1}>
      <TabScreens style={styles.screens}>
        {state.routes.map(({ key }) => {
          const descriptor = descriptors[key];
          const { isReady, isDropped, isHeld } = descriptor?.options ?? {};
          const isKept = isReady || (visited.includes(key) && (!isDropped || isHeld));
          return descriptor && (key === chosen || isKept) ? (
            <Scene key={key} descriptor={descriptor} isChosen={key === chosen} />
          ) : null;
        })}
      </TabScreens>
      {tabBar({ state, descriptors, navigation })}
    </View>,
  );
}

const styles = StyleSheet.create({ screens: { flex: 1, overflow: 'hidden' } });

type TypeBag = {
  ParamList: ParamListBase;
  NavigatorID: string | undefined;
  State: State;
  ScreenOptions: TabOptions;
  EventMap: Events;
  NavigationList: Record<string, NavigationProp<ParamListBase>>;
  Navigator: typeof TabNavigator;
};

export const createTabNavigator: () => TypedNavigator<TypeBag> = createNavigatorFactory(TabNavigator);
