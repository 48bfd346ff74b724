import { createContext, type PropsWithChildren, use, useState } from 'react';
import type { TabViewContract } from '@/clients/library/pageStructure/contracts';

type TabItem = TabViewContract & { positionOnPage?: number };

/** A page has one tab selection: its strip, its contents and the events of all its carousels share it. */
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

/** What a carousel's events say of the page's tab view, if it has one. */
export function useTabViewFields() {
  const { selectedTabItem, selectedTabIndex } = use(TabViewContext);
  if (!selectedTabItem) return undefined;
  return {
    positionOnPage: selectedTabItem.positionOnPage,
    tabViewName: selectedTabItem.analyticsName,
    tabViewTabName: selectedTabItem.tabs[selectedTabIndex]?.analyticsName,
  };
}
