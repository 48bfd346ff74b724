import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { SCREEN_WIDTH, SEARCH_INPUT_HEIGHT } from '@/configuration/appConstants';
import { AfterFirstFrame } from '@/core/AfterFirstFrame';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { useLanguage } from '@/localisation/locale';
import { useIsInFront } from '@/navigation/hooks/useIsInFront';
import { getAutoScrollingKeywords } from '../utilities';
import { boxStyles } from './boxStyles';

const ROW = SEARCH_INPUT_HEIGHT;
const MOST_KEYWORDS = 10;
const SLIDE_MS = 500;
const HOLD_MS = 1500;
const LEAVE_MS = 400;

const EASE = cubicBezier(0.455, 0.03, 0.515, 0.955);

/**
 * Each keyword slides in from below and stays a while; after the last the window empties and it begins again.
 * Declared, so that no frame of it costs the event thread anything.
 */
function cycle(count: number) {
  const turn = SLIDE_MS + HOLD_MS;
  const duration = count * turn + LEAVE_MS;
  const frame = (ms: number, row: number) =>
    [`${(100 * ms) / duration}%`, { transform: [{ translateY: -row * ROW }] }] as const;
  const stays = Array.from({ length: count }, (_, row) => [
    frame(row * turn + SLIDE_MS, row),
    frame((row + 1) * turn, row),
  ]);
  return {
    animationName: Object.fromEntries([frame(0, -1), ...stays.flat(), frame(duration, count)]),
    animationDuration: duration,
    animationIterationCount: 'infinite',
    animationTimingFunction: EASE,
  } as const;
}

function Reel({ count, children }: PropsWithChildren<{ count: number }>) {
  const isStill = useReducedMotion();
  const moves = useIsInFront() && !isStill && count > 0;
  return <Animated.View style={moves && cycle(count)}>{children}</Animated.View>;
}

const MOST_CHARACTERS = Math.floor(SCREEN_WIDTH / 1.5 / 8);

const SearchAnimatedText = ({ text }: { text: string }) => (
  <Text
    style={boxStyles.text}
  >{` ${text.length > MOST_CHARACTERS ? `${text.slice(0, MOST_CHARACTERS - 3)}...` : text}`}</Text>
);

/** The home page's placeholder: "Search" and one trending keyword after the other. */
export function AnimatedSearchContainer() {
  const { t } = useTranslation();
  const trending = useAppSelector((state) => state.search.data.scrollingKeywords);
  const keywords = getAutoScrollingKeywords(trending, useLanguage()).slice(0, MOST_KEYWORDS);

  return (
    <View aria-hidden style={styles.window} testID="rotating_keywords">
      {/* The reel starts with an empty window anyway. */}
      <AfterFirstFrame>
        <Reel count={keywords.length}>
          {keywords.map((keyword, row) => (
            <View key={row} style={styles.row}>
              <Text numberOfLines={1} style={[boxStyles.text, boxStyles.placeholder]}>
                {t('search.label.search')}
                <SearchAnimatedText text={keyword} />
              </Text>
            </View>
          ))}
        </Reel>
      </AfterFirstFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, height: ROW, overflow: 'hidden' },
  row: { height: ROW, flexDirection: 'row', alignItems: 'center' },
});
