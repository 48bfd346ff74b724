import { type Ref, use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { spaces } from '../tokens/spaces';
import type { FlashMessageHandle, FlashMessageOptions } from './types';

const SLIDE_MS = 400;
const SLIDE_DISTANCE = 120;

type Shown = {
  id: number;
  options: FlashMessageOptions;
  leaving: boolean;
  /**
   * The lasting message (`autoHide: false`) that this message has replaced. The lasting message appears again when this message
   * ends.
   */
  covered?: Shown;
};

const isLasting = (shown?: Shown) => shown?.options.autoHide === false && !shown.leaving;

const lastingIn = (shown?: Shown) => (isLasting(shown) ? shown : shown?.covered);

const markLeaving = (shown?: Shown) => shown && { ...shown, leaving: true };

/**
 * Shows messages on top of its parent's content, one at a time. A new message replaces the current one at once. `Root` renders
 * the app's main host as its last element, so that messages cover the screens.
 */
export function FlashMessageHost({ ref }: { ref: Ref<FlashMessageHandle> }) {
  const [shown, setShown] = useState<Shown>();
  const count = useRef(0);

  useImperativeHandle(
    ref,
    () => ({
      showMessage: (options) => {
        count.current += 1;
        const next = { id: count.current, options, leaving: false };
        setShown((current) => ({
          ...next,
          covered: options.autoHide === false ? undefined : lastingIn(current),
        }));
      },
      hideMessage: ({ lasting = false } = {}) =>
        setShown((current) => {
          if (isLasting(current) === lasting) return markLeaving(current);
          return lasting ? current && { ...current, covered: undefined } : current;
        }),
    }),
    [],
  );

  if (!shown) return null;
  const remove = () => setShown((current) => (current?.id === shown.id ? current.covered : current));
  return (
    <SlidingMessage
      key={shown.id}
      options={shown.options}
      leaving={shown.leaving}
      onLeave={() => setShown(markLeaving)}
      onGone={remove}
    />
  );
}

type SlidingProps = Pick<Shown, 'options' | 'leaving'> & { onLeave: () => void; onGone: () => void };

function SlidingMessage({ options, leaving, onLeave, onGone }: SlidingProps) {
  const insets = use(SafeAreaInsetsContext);
  const [presence] = useState(() => new Animated.Value(0));
  const [hasArrived, setArrived] = useState(false);
  const advance = useEffectEvent(() => (leaving ? onGone() : onLeave()));

  useEffect(() => {
    AccessibilityInfo.announceForAccessibility(options.message);
    return () => options.onHide?.();
  }, [options]);

  useEffect(() => {
    const slide = Animated.timing(presence, {
      toValue: leaving ? 0 : 1,
      duration: SLIDE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start(({ finished }) => finished && setArrived(!leaving));
    const stays = !leaving && options.autoHide === false;
    const timer = stays ? undefined : setTimeout(advance, leaving ? SLIDE_MS : options.duration);
    return () => {
      slide.stop();
      clearTimeout(timer);
    };
  }, [leaving, options, presence]);

  const atBottom = options.position === 'bottom';
  const translateY = presence.interpolate({
    inputRange: [0, 1],
    outputRange: [atBottom ? SLIDE_DISTANCE : -SLIDE_DISTANCE, 0],
  });
  const press = () => {
    if (options.hideOnPress !== false) onLeave();
    options.onPress?.();
  };
  const pressButton = () => {
    onLeave();
    options.button?.onPress();
  };

  return (
    <Animated.View
      // While the message slides in or out, presses go through it, because it may cover the header's buttons.
      pointerEvents={hasArrived && !leaving ? 'box-none' : 'none'}
      style={[
        styles.layer,
        atBottom && styles.atBottom,
        {
          top: insets?.top ?? 0,
          bottom: insets?.bottom ?? 0,
          opacity: presence,
          transform: [{ translateY }],
        },
      ]}
    >
      <MessageCard options={options} {...(!leaving && { onPress: press, onButtonPress: pressButton })} />
    </Animated.View>
  );
}

type CardProps = { options: FlashMessageOptions; onPress?: () => void; onButtonPress?: () => void };

function MessageCard({ options, onPress, onButtonPress }: CardProps) {
  const { icon, message, description, renderFlashMessageIcon, button } = options;
  return (
    <Pressable
      role="alert"
      // If a message has a button, its card is not marked as one accessible element. Otherwise, a screen reader could not reach
      // the button.
      accessible={!button}
      testID="flash_message"
      onPress={onPress}
      style={[styles.card, options.style]}
    >
      {icon && icon !== 'none' ? renderFlashMessageIcon?.() : null}
      <View style={styles.texts}>
        <Text style={options.titleStyle}>{message}</Text>
        {description ? <Text style={options.textStyle}>{description}</Text> : null}
      </View>
      {button && (
        <Pressable role="button" hitSlop={spaces.tds_global_space_16} onPress={onButtonPress}>
          <Text style={styles.button}>{button.title}</Text>
        </Pressable>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, zIndex: 1000 },
  // Compensates for `sharedStyles.flashMessage`, which moves a message down.
  atBottom: { justifyContent: 'flex-end', paddingBottom: spaces.tds_global_space_56 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_16,
  },
  texts: { flex: 1 },
  button: {
    ...fonts.style.tds_ui_font_body_semi,
    marginLeft: spaces.tds_global_space_12,
    color: colors.tds_global_color_green_30,
  },
});
