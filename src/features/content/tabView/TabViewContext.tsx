import { createContext, type PropsWithChildren, use, useState } from 'react';
import type { TabViewContract } from '@/clients/library/pageStructure/contracts';

type TabItem = TabViewContract & { positionOnPage?: number };

/**
 * The selected tab of a page, for the tab buttons, the tab's contents and the analytics events of all carousels on the page.
 */
export const TabViewContext = createContext({
  selectedTabIndex: 0,
  selectedTabItem: null as TabItem | null,
  setSelectedTabIndex: (_: number) => {},
  setSelectedTabItem: (_: TabItem) => {},
});

export function TabViewProvider({ children }: PropsWithChildren) {
  const [selectedTabIndex, setSelectedTabIndex] = useState(0);
  const [selectedTabItem, setSelectedTabItem] = useState<TabItem | null>(null);
  return (
    <TabViewContext value={{ selectedTabIndex, selectedTabItem, setSelectedTabIndex, setSelectedTabItem }}>
      {children}
    </TabViewContext>
  );
}

/** Returns the analytics fields about the page's tab view, or undefined if the page has none. */
export function useTabViewFields() {
  const { selectedTabItem, selectedTabIndex } = use(TabViewContext);
  if (!selectedTabItem) return undefined;
  return {
    positionOnPage: selectedTabItem.positionOnPage,
    tabViewName: selectedTabItem.analyticsName,
    tabViewTabName: selectedTabItem.tabs[selectedTabIndex]?.analyticsName,
  };
}
