import { type PropsWithChildren, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { IS_NARROW_SCREEN, SCREEN_WIDTH, SEARCH_INPUT_HEIGHT } from '@/configuration/constants/layout';
import { Later } from '@/core/Later';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fontSizeGlobal } from '@/design/tokens/fonts';
import { useLanguage } from '@/localisation/locale';
import { useIsInFront } from '@/navigation/hooks/useIsInFront';
import { getAutoScrollingKeywords } from '../utilities';
import { boxStyles } from './boxStyles';

const ROW = SEARCH_INPUT_HEIGHT;
const MOST_KEYWORDS = 10;
const SLIDE_MS = 500;
const HOLD_MS = 1500;
const LEAVE_MS = 400;
const REWIND_MS = 50;

const EASE = cubicBezier(0.455, 0.03, 0.515, 0.955);

const ABOVE_FIRST = -1;

/** How long the keywords take to slide to a row, and how long they then stay there. */
function timesOf(row: number, count: number) {
  // Jumps back to the start without an animation. The short pause lets the empty window render once.
  if (row === ABOVE_FIRST) return { slide: 0, hold: REWIND_MS };
  return row < count ? { slide: SLIDE_MS, hold: HOLD_MS } : { slide: LEAVE_MS, hold: 0 };
}

/**
 * Shows one keyword after the other. Each keyword slides in from below and stays for a moment. After the last keyword, the
 * window is empty for a moment, and the first keyword follows.
 * Each step is a separate transition, because one endless animation would slow down scrolling in browsers.
 */
function Reel({ count, children }: PropsWithChildren<{ count: number }>) {
  const isStill = useReducedMotion();
  const moves = useIsInFront() && !isStill && count > 0;
  const [row, setRow] = useState(isStill ? 0 : ABOVE_FIRST);
  const { slide, hold } = timesOf(row, count);

  useEffect(() => {
    if (!moves) return;
    const timer = setTimeout(() => setRow(row < count ? row + 1 : ABOVE_FIRST), slide + hold);
    return () => clearTimeout(timer);
  }, [moves, row, count, slide, hold]);

  const place = {
    transform: [{ translateY: -row * ROW }],
    transitionProperty: 'transform',
    transitionDuration: slide,
    transitionTimingFunction: EASE,
  } as const;
  return <Animated.View style={place}>{children}</Animated.View>;
}

const MOST_CHARACTERS = Math.floor(SCREEN_WIDTH / 1.5 / 8);

const SearchAnimatedText = ({ text }: { text: string }) => (
  <Text
    style={styles.keyword}
  >{` ${text.length > MOST_CHARACTERS ? `${text.slice(0, MOST_CHARACTERS - 3)}...` : text}`}</Text>
);

/** The placeholder of the home page's search box: "Search" and one trending keyword after the other. */
export function AnimatedSearchContainer() {
  const { t } = useTranslation();
  const trending = useAppSelector((state) => state.search.data.scrollingKeywords);
  const keywords = getAutoScrollingKeywords(trending, useLanguage()).slice(0, MOST_KEYWORDS);

  return (
    <View aria-hidden style={styles.window} testID="rotating_keywords">
      {/* The keywords can mount later, because the animation starts with an empty window. */}
      <Later>
        <Reel count={keywords.length}>
          {keywords.map((keyword, row) => (
            <View key={row} style={styles.row}>
              <Text
                numberOfLines={1}
                style={[boxStyles.text, boxStyles.placeholder, IS_NARROW_SCREEN && styles.small]}
              >
                {t('search.label.search')}
                <SearchAnimatedText text={keyword} />
              </Text>
            </View>
          ))}
        </Reel>
      </Later>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, height: ROW, overflow: 'hidden' },
  keyword: { color: colors.tds_global_color_black },
  // A smaller font for narrow screens, so that a keyword fits beside the logo.
  small: { fontSize: fontSizeGlobal.tds_global_font_size_12 },
  row: { height: ROW, flexDirection: 'row', alignItems: 'center' },
});
