import { useScrollToTop } from '@react-navigation/native';
import { type ReactElement, type ReactNode, startTransition, useRef, useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import Animated, { type ScrollHandlerProcessed, useComposedEventHandler } from 'react-native-reanimated';
import { FlexiPageComponents, type FlexiPageStructureModel } from '@/clients/library/pageStructure/contracts';
import { WINDOW_HEIGHT } from '@/configuration/constants/layout';
import { SHOPPING_VOROVIRAR_STICKYTAB_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useSteadyCallback } from '@/core/useSteadyCallback';
import { InView } from '@/design/components/InView';
import { colors } from '@/design/tokens/colors';
import { getPageComponents, type PageStructure } from '@/features/home/pageStructure';
import { BannerPlaceholder } from './banners/BannerPlaceholder';
import { ANIMATED_TOP_BANNER_DIMENSIONS } from './banners/dimensions';
import { FlexiPageStructureItem, isDrawn } from './FlexiPageStructureItem';
import { TabViewProvider } from './tabView/TabViewContext';
import { useStickyTabs } from './tabView/useStickyTabs';

const SPINNER_OFFSET = 60;
const NEAR = { reach: WINDOW_HEIGHT, threshold: 0.01, delay: 100 };

const isTabView = (item?: FlexiPageStructureModel) => item?.component === FlexiPageComponents.TAB_VIEW;

/** A tab view that ends the page takes two rows: its strip and its contents. */
function rowsOf(page: PageStructure) {
  const components = getPageComponents(page);
  const last = components.at(-1);
  return last && isTabView(last) ? [...components, last] : components;
}

/** Rows join the page one by one as its end comes near, and then stay with what they have loaded. */
function useGrowingRows(all: FlexiPageStructureModel[]) {
  const [added, setAdded] = useState(0);
  const rows = all.slice(0, all.findIndex(isDrawn) + 1 + added);
  const onChange = useSteadyCallback((isNear: boolean) => {
    if (isNear) startTransition(() => setAdded(added + 1));
  });
  // A new one for each row, which may be empty and leave the end as near as it was.
  const end = <InView key={added} {...NEAR} style={styles.end} onChange={onChange} />;
  return { rows, end: rows.length < all.length && end };
}

type Props = {
  flexiPageData: PageStructure;
  flexiPageLoading?: boolean;
  listHeaderComponent?: ReactElement;
  /** In place of the placeholder while the page is empty. */
  emptyComponent?: ReactNode;
  onScrollScreen?: ScrollHandlerProcessed;
  refreshing?: boolean;
  onRefresh?: () => void;
  bounces?: boolean;
  testID?: string;
};

/** A content page: the screen's list header, then a row for each section. */
export function FlexiPageStructure(props: Props) {
  const { flexiPageLoading, onRefresh, refreshing = false } = props;
  const allRows = rowsOf(props.flexiPageData);
  const { rows, end } = useGrowingRows(allRows);
  const list = useRef<Animated.ScrollView>(null);
  useScrollToTop(list);

  const stripIndex = allRows.findIndex(isTabView);
  const isSticky = useFeatureToggle(SHOPPING_VOROVIRAR_STICKYTAB_ENABLED) && stripIndex >= 0;
  const { contentRow, shift, measure, onScroll: followScroll } = useStickyTabs();
  const onScroll = useComposedEventHandler([props.onScrollScreen ?? null, followScroll]);

  const header =
    allRows.length > 0
      ? props.listHeaderComponent
      : props.emptyComponent || (
          <BannerPlaceholder {...ANIMATED_TOP_BANNER_DIMENSIONS} accessibilityId="topbanner_placeholder" />
        );

  function renderRow(item: FlexiPageStructureModel, index: number) {
    const key = `${item?.component}${index}`;
    const isLastItem = index === allRows.length - 1;
    const section = (
      <FlexiPageStructureItem
        key={key}
        flexiPageItem={item}
        flexiPageItemIndex={index}
        loading={flexiPageLoading}
        isLastItem={isLastItem}
      />
    );
    if (!isSticky || !isTabView(item)) return section;
    return (
      <View key={key} ref={isLastItem ? contentRow : undefined} collapsable={false}>
        <Animated.View style={shift}>{section}</Animated.View>
      </View>
    );
  }

  return (
    <TabViewProvider>
      <Animated.ScrollView
        ref={list}
        testID={props.testID}
        stickyHeaderIndices={isSticky ? [stripIndex + 1] : []}
        // From the start: the browser's view takes no notice of a handler that comes later.
        onContentSizeChange={measure}
        onScroll={onScroll}
        scrollEventThrottle={16}
        refreshControl={
          onRefresh && (
            <RefreshControl
              refreshing={refreshing}
              onRefresh={onRefresh}
              progressViewOffset={SPINNER_OFFSET}
            />
          )
        }
        bounces={props.bounces}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        <View style={allRows.length === 0 && styles.empty}>{header}</View>
        {rows.map(renderRow)}
        {end}
      </Animated.ScrollView>
    </TabViewProvider>
  );
}

const styles = StyleSheet.create({
  empty: { flexGrow: 1 },
  end: { height: WINDOW_HEIGHT / 2 },
  page: { flexGrow: 1, backgroundColor: colors.tds_global_color_white },
});
