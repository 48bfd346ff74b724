import { use, useEffect } from 'react';
import { View } from 'react-native';
import { FlexiPageComponents, type TabViewContract } from '@/clients/library/pageStructure/contracts';
import { SHOPPING_VOROVIRAR_STICKYTAB_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { CarouselPlaceholder, CarouselSection } from '../carousels/SingleCarousel';
import type { SectionProps } from '../sections/types';
import { FLEXI_PAGE_TAB_VIEW_HEIGHT } from './dimensions';
import { ScrollableFlexibleTabs } from './ScrollableFlexibleTabs';
import { TabViewContext } from './TabViewContext';
import { useStickyRoom } from './useStickyTabs';

/** Renders the carousels of the selected tab. Other sections of the tab are not rendered. */
function FlexibleTabContent({ data, loading }: SectionProps<TabViewContract>) {
  const { selectedTabIndex } = use(TabViewContext);
  const room = useStickyRoom();
  const paddingBottom = useFeatureToggle(SHOPPING_VOROVIRAR_STICKYTAB_ENABLED) ? room : 0;
  return (
    <View testID="tab_view_content" style={{ paddingBottom }}>
      {data.tabs[selectedTabIndex]?.contents.map(
        ({ component, data: carousel }, index) =>
          component === FlexiPageComponents.CAROUSEL &&
          carousel && (
            <CarouselSection
              key={`${carousel.title}-${index}`}
              data={carousel}
              index={index}
              loading={loading}
            />
          ),
      )}
    </View>
  );
}

export function TabViewPlaceholder({
  data,
  isTabViewContent,
}: {
  data: TabViewContract;
  isTabViewContent: boolean;
}) {
  if (!isTabViewContent) return <View style={{ height: FLEXI_PAGE_TAB_VIEW_HEIGHT }} />;
  return data.tabs[0]?.contents.map(
    (content, index) => content.data && <CarouselPlaceholder key={index} data={content.data} />,
  );
}

/**
 * Renders one of the two rows of a tab view: its tab buttons or the contents of the selected tab. Both rows store the position
 * of the tab buttons, for analytics.
 */
export function TabViewContainer(props: SectionProps<TabViewContract> & { isTabViewContent: boolean }) {
  const { data, positionOnPage, isTabViewContent } = props;
  const { selectedTabIndex, setSelectedTabIndex, setSelectedTabItem } = use(TabViewContext);
  const stripPosition = isTabViewContent ? positionOnPage - 1 : positionOnPage;
  useEffect(
    () => setSelectedTabItem({ ...data, positionOnPage: stripPosition }),
    [data, stripPosition, setSelectedTabItem],
  );

  if (isTabViewContent) return <FlexibleTabContent {...props} />;
  return (
    <ScrollableFlexibleTabs
      {...data}
      selectedTabIndex={selectedTabIndex}
      onFlexibleTabPress={setSelectedTabIndex}
    />
  );
}
