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
  /** Drawn from the start, not from its first visit on. */
  isReady?: boolean;
  /** Its stack goes when another tab is chosen. A page that only covers the tabs leaves it standing. */
  isDropped?: boolean;
  /** Something typed in it is not saved yet: it stays as it is until the customer comes back. */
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

/** The library's own view measures, animates and draws twice what the app's tabs never show. */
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
