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

/** A tab holds only carousels. */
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

/** One of a tab view's two rows. Both report the strip's place in the page. */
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
