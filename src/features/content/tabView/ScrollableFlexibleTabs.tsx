import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { TabViewContract, TabViewDataContract } from '@/clients/library/pageStructure/contracts';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { inStickyRow } from '@/design/gestures/inStickyRow';
import { Rows } from '@/design/lists/Rows';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { track } from '../hooks/contentAnalytics';
import * as size from './dimensions';

const TAB_WIDTH = 64;
const IMAGE = { width: size.FLEXI_PAGE_TAB_VIEW_IMAGE_HEIGHT, height: size.FLEXI_PAGE_TAB_VIEW_IMAGE_HEIGHT };
const BAR_COLOURS = [colors.tds_global_color_red_110, colors.tds_global_color_red_85] as const;

type TabProps = { tab: TabViewDataContract; isSelected: boolean; onPress: () => void };

const FlexibleTab = ({ tab, isSelected, onPress }: TabProps) => (
  <Pressable {...inStickyRow} role="tab" aria-selected={isSelected} style={styles.tab} onPress={onPress}>
    <View style={IMAGE}>
      <ResizedImage
        {...IMAGE}
        source={tab.imageUrl ? { uri: tab.imageUrl } : null}
        alt=""
        priority="high"
        resizeMode="contain"
        style={IMAGE}
      />
    </View>
    <Text
      numberOfLines={2}
      android_hyphenationFrequency="normal"
      style={[styles.label, isSelected && styles.selectedLabel]}
    >
      {tab.name}
    </Text>
    <View style={styles.bar}>
      {isSelected && (
        <LinearGradient colors={BAR_COLOURS} start={[0, 0]} end={[1, 0]} style={StyleSheet.absoluteFill} />
      )}
    </View>
  </Pressable>
);

type Props = TabViewContract & { selectedTabIndex: number; onFlexibleTabPress: (index: number) => void };

export function ScrollableFlexibleTabs({ tabs, analyticsName, selectedTabIndex, onFlexibleTabPress }: Props) {
  const scroller = useRef<ScrollView>(null);

  function press(tab: TabViewDataContract, indexClicked: number) {
    if (indexClicked === selectedTabIndex) return;
    track(AnalyticsEvents.Shopping.TAB_CLICK, {
      indexClicked,
      tabViewName: analyticsName,
      tabViewTabName: tab.analyticsName,
    });
    scroller.current?.scrollTo({ x: TAB_WIDTH * indexClicked });
    onFlexibleTabPress(indexClicked);
  }

  return (
    <View testID="tab_view_strip" style={styles.shadowRoom}>
      <View style={styles.strip}>
        <ScrollView
          ref={scroller}
          horizontal
          scrollsToTop={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tabs}
        >
          <Rows of={tabs} keyOf={(tab, index) => `tab-${tab.name}-${index}`}>
            {(tab, index) => (
              <FlexibleTab
                tab={tab}
                isSelected={index === selectedTabIndex}
                onPress={() => press(tab, index)}
              />
            )}
          </Rows>
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  shadowRoom: { paddingBottom: size.FLEXI_PAGE_TAB_VIEW_SHADOW_PADDING_BOTTOM, overflow: 'hidden' },
  strip: { backgroundColor: colors.tds_global_color_white, boxShadow: '0 5px 8px rgba(0, 0, 0, 0.05)' },
  tabs: {
    gap: spaces.tds_global_space_6,
    paddingTop: size.FLEXI_PAGE_TAB_VIEW_PADDING_TOP,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  tab: { width: TAB_WIDTH, alignItems: 'center' },
  label: {
    ...fonts.style.tds_ui_font_footnote_semi,
    height: size.FLEXI_PAGE_TAB_VIEW_LABEL_HEIGHT,
    marginTop: size.FLEXI_PAGE_TAB_VIEW_BUTTON_GAP,
    marginBottom: size.FLEXI_PAGE_TAB_VIEW_BUTTON_BOTTOM_MARGIN,
    // Slightly wider than the tab, so that a long bold word does not wrap.
    minWidth: TAB_WIDTH + spaces.tds_global_space_6,
    lineHeight: 18,
    textAlign: 'center',
  },
  selectedLabel: { ...fonts.style.tds_ui_font_footnote_bold, color: colors.tds_global_color_red_90 },
  bar: {
    width: TAB_WIDTH,
    height: size.FLEXI_PAGE_TAB_VIEW_INDICATOR_HEIGHT,
    borderTopLeftRadius: radius.tds_global_radius_4,
    borderTopRightRadius: radius.tds_global_radius_4,
    overflow: 'hidden',
  },
});
