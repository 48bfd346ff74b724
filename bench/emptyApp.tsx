// The reference app with which the benchmark compares the app's start-up time. It has one screen with one text.
import { Home, runWithTabs, Tabs } from './libraries';

runWithTabs(<Tabs.Screen name="Home" component={Home} />);
