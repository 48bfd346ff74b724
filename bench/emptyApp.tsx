// The reference for the start-up time: an app with one screen and one text.
import { Home, runWithTabs, Tabs } from './libraries';

runWithTabs(<Tabs.Screen name="Home" component={Home} />);
