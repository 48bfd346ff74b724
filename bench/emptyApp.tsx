// The yardstick for the start: one screen with one text.
import { Home, runWithTabs, Tabs } from './libraries';

runWithTabs(<Tabs.Screen name="Home" component={Home} />);
