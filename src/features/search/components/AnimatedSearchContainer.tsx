import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { SEARCH_INPUT_HEIGHT } from '@/configuration/appConstants';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { useLanguage } from '@/localisation/locale';
import { getAutoScrollingKeywords } from '../utilities';
import { boxStyles } from './boxStyles';

const ROW = SEARCH_INPUT_HEIGHT;
const MOST_KEYWORDS = 10;
const SLIDE_MS = 500;
const HOLD_MS = 1500;
const LEAVE_MS = 400;

/** Each keyword slides in from below and stays a while; after the last the window empties and it begins again. */
const cycle = (count: number) =>
  withSequence(
    withTiming(ROW, { duration: 0 }),
    ...Array.from({ length: count }, (_, row) =>
      withDelay(row && HOLD_MS, withTiming(-row * ROW, { duration: SLIDE_MS })),
    ),
    withDelay(HOLD_MS, withTiming(-count * ROW, { duration: LEAVE_MS })),
  );

/** The home page's placeholder: "Search" and one trending keyword after the other. */
export function AnimatedSearchContainer() {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const trending = useAppSelector((state) => state.search.data.scrollingKeywords);
  const keywords = getAutoScrollingKeywords(trending, useLanguage()).slice(0, MOST_KEYWORDS);
  const count = keywords.length;
  const offset = useSharedValue(0);
  const isStill = useReducedMotion();
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  useEffect(() => {
    if (!isFocused || isStill) return;
    offset.set(withRepeat(cycle(count), -1));
    return () => cancelAnimation(offset);
  }, [isFocused, isStill, count, offset]);

  return (
    <View aria-hidden style={styles.window} testID="rotating_keywords">
      <Animated.View style={slide}>
        {keywords.map((keyword, row) => (
          <View key={row} style={styles.row}>
            <Text numberOfLines={1} style={[boxStyles.text, boxStyles.placeholder]}>
              {t('search.label.search')}
              <Text style={boxStyles.text}>{` ${keyword}`}</Text>
            </Text>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, height: ROW, overflow: 'hidden' },
  row: { height: ROW, flexDirection: 'row', alignItems: 'center' },
});
