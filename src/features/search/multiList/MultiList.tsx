import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { LayoutRectangle } from 'react-native';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { useDebounce } from '@/core/useDebounce';
import { pressTarget } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { ChevronDownSmIcon, ChevronUpIcon } from '@/icons';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { trackSearchEvent } from '../events';
import { getMultiListSelectedQuery } from '../selectors';
import { calculateQueriesLength, getMultiListQueries } from './rules';
import { onPressMultiSearch, selectMultiListText } from './tabs';

const SCROLL_QUIET_MS = 5000;
const GAP = spaces.tds_global_space_8;
const CONTROL = spaces.tds_global_space_32;
const FADE = [colors.withOpacity(colors.tds_global_color_white, 0.6), colors.tds_global_color_white] as const;

type Props = { pageName: string; didSelectQuery: () => void };

/**
 * One tab for each keyword of a shopping list. If the tabs don't fit in one row, the customer can expand them to several rows.
 */
export function MultiList({ pageName, didSelectQuery }: Props) {
  const { t } = useTranslation();
  const queries = getMultiListQueries(useAppSelector(selectMultiListText));
  const selectedIndex = Math.max(0, queries.indexOf(useAppSelector(getMultiListSelectedQuery)));
  const [expanded, setExpanded] = useState(false);
  const [places, setPlaces] = useState<Record<number, LayoutRectangle>>({});
  const row = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();
  const overflows = calculateQueriesLength(
    queries.map((_, index) => (places[index]?.width ?? 0) + GAP),
    width - GAP,
  );
  const events = AnalyticsEvents.Search;
  const [triggerScrollAnalytics] = useDebounce({
    delay_ms: SCROLL_QUIET_MS,
    fn: () => trackSearchEvent(events.LIST_RIBBON_SCROLL, { pageName }),
  });

  function expandBtnAction() {
    trackSearchEvent(expanded ? events.LIST_RIBBON_COLLAPSE : events.LIST_RIBBON_EXPAND, { pageName });
    setExpanded(!expanded);
  }

  function select(index: number) {
    setExpanded(false);
    onPressMultiSearch(index, selectedIndex, pageName);
    didSelectQuery();
    scrollToFlatListIndex(index);
  }

  function scrollToFlatListIndex(index: number) {
    const { x = 0, width: tabWidth = 0 } = places[index] ?? {};
    row.current?.scrollTo({ x: Math.max(0, x - (width - tabWidth) / 2) });
  }

  const tabs = (isMeasured: boolean) =>
    queries.map((query, index) => (
      <Pressable
        key={query}
        role="tab"
        aria-selected={index === selectedIndex}
        {...pressTarget(`${query}_query`)}
        style={styles.tab}
        onLayout={
          isMeasured
            ? ({ nativeEvent: { layout } }) => setPlaces((known) => ({ ...known, [index]: layout }))
            : undefined
        }
        onPress={() => select(index)}
      >
        <Text numberOfLines={1} style={index === selectedIndex ? styles.selected : styles.label}>
          {query}
        </Text>
        {index === selectedIndex && <View style={styles.underline} />}
      </Pressable>
    ));

  const control = {
    role: 'button',
    'aria-label': t('search.label.shoppingList'),
    'aria-expanded': expanded,
    onPress: expandBtnAction,
  } as const;
  return (
    <View style={[styles.ribbon, sharedStyles.divider]}>
      <ScrollView
        ref={row}
        horizontal
        scrollsToTop={false}
        role="tablist"
        aria-hidden={expanded}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {tabs(true)}
      </ScrollView>
      {overflows && !expanded && (
        <Pressable {...control} style={styles.expand}>
          <LinearGradient
            colors={FADE}
            start={{ x: 0, y: 0 }}
            end={{ x: 0.4, y: 0 }}
            style={StyleSheet.absoluteFill}
          />
          <View>
            <ChevronDownSmIcon />
          </View>
        </Pressable>
      )}
      {expanded && (
        <View style={[styles.box, sharedStyles.divider]}>
          <ScrollView
            role="tablist"
            contentContainerStyle={[styles.tabs, styles.wrapped]}
            onScrollBeginDrag={() => triggerScrollAnalytics()}
          >
            {tabs(false)}
          </ScrollView>
          <Pressable {...control} style={styles.collapse}>
            <ChevronUpIcon size={16} />
          </Pressable>
        </View>
      )}
    </View>
  );
}

const corner = {
  position: 'absolute',
  right: 0,
  bottom: 0,
  width: CONTROL,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

const styles = StyleSheet.create({
  ribbon: { zIndex: 1, height: spaces.tds_global_space_48, backgroundColor: colors.tds_global_color_white },
  tabs: { columnGap: GAP, paddingLeft: GAP, paddingRight: CONTROL },
  wrapped: { flexDirection: 'row', flexWrap: 'wrap' },
  tab: { height: 47, justifyContent: 'center', paddingHorizontal: spaces.tds_global_space_8 },
  label: { ...fonts.style.tds_ui_font_body_regular, maxWidth: spaces.tds_global_space_180 },
  selected: { ...fonts.style.tds_ui_font_body_semi, color: colors.tds_global_color_red },
  underline: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: spaces.tds_global_space_4,
    borderRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_red,
  },
  box: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    maxHeight: spaces.tds_global_space_130,
    backgroundColor: colors.tds_global_color_white,
  },
  expand: { ...corner, top: 0 },
  collapse: {
    ...corner,
    height: CONTROL,
    borderTopLeftRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_grey_10,
  },
});
