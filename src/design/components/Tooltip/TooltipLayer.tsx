import { type ReactNode, type RefObject, useLayoutEffect, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Pointer } from '../../atoms/Pointer';
import { colors } from '../../tokens/colors';
import { spaces } from '../../tokens/spaces';
import { SystemModal } from '../SystemModal';
import { type Extent, type Frame, type Insets, isOnScreen, type Placement, placeBubble } from './placeBubble';

export const BUBBLE_COLOR = colors.withOpacity(colors.tds_global_color_black_100, 0.8);

const MARGIN = spaces.tds_global_space_16;
const INSETS: Insets = { top: MARGIN, bottom: MARGIN, left: MARGIN, right: MARGIN };
const ARROW: Extent = { width: 16, height: 8 };

export type LayerOptions = {
  onClose?: () => void;
  placement?: Placement;
  displayInsets?: Insets;
  arrowSize?: Extent;
  arrowStyle?: StyleProp<ViewStyle>;
  tooltipStyle?: StyleProp<ViewStyle>;
  /** Whether a tap outside the bubble closes it. Default: true. */
  closeOnBackgroundInteraction?: boolean;
};

type Props = LayerOptions & { anchorRef: RefObject<View | null>; anchorCopy: ReactNode; children: ReactNode };

/**
 * A transparent layer over the screen that shows the bubble next to its anchor. Like the app itself, the layer also covers the
 * area behind Android's status bar. So the anchor has the same position in the layer as on the screen.
 */
export function TooltipLayer({
  anchorRef,
  anchorCopy,
  children,
  onClose,
  placement = 'top',
  displayInsets: insets = INSETS,
  arrowSize: arrow = ARROW,
  arrowStyle,
  tooltipStyle,
  closeOnBackgroundInteraction = true,
}: Props) {
  const screen = useWindowDimensions();
  const [anchor, setAnchor] = useState<Frame>();
  const [bubble, setBubble] = useState<Extent>();

  useLayoutEffect(() => {
    anchorRef.current?.measure((_x, _y, width, height, x, y) => setAnchor({ x, y, width, height }));
  }, [anchorRef]);

  // Shows no tooltip if its anchor is outside the screen, for example in a list row that is mounted but not visible.
  if (anchor && !isOnScreen(anchor, screen)) return null;

  const place =
    anchor &&
    bubble &&
    placeBubble({ anchor, bubble, screen, arrow, insets, placement, spacing: spaces.tds_global_space_1 });
  const maxWidth = screen.width - insets.left - insets.right;

  return (
    <SystemModal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onClose}>
      <Pressable
        testID="tooltip_background"
        accessible={false}
        tabIndex={-1}
        onPress={closeOnBackgroundInteraction ? onClose : undefined}
        style={styles.background}
      />
      {anchor && anchorCopy ? (
        <View
          style={[
            styles.floating,
            { left: anchor.x, top: anchor.y, width: anchor.width, height: anchor.height },
          ]}
        >
          {anchorCopy}
        </View>
      ) : null}
      <View
        onLayout={({ nativeEvent }) => setBubble(nativeEvent.layout)}
        style={[
          styles.floating,
          { maxWidth },
          place ? { left: place.left, top: place.top } : styles.unplaced,
          tooltipStyle,
        ]}
      >
        {children}
        {place && (
          <Pointer
            {...arrow}
            color={BUBBLE_COLOR}
            down={place.isAbove}
            style={[
              { left: place.arrowLeft },
              place.isAbove ? styles.arrowBelow : styles.arrowAbove,
              arrowStyle,
            ]}
          />
        )}
      </View>
    </SystemModal>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, outlineWidth: 0, outlineStyle: 'solid' },
  floating: { position: 'absolute' },
  unplaced: { opacity: 0 },
  arrowBelow: { top: '100%' },
  arrowAbove: { bottom: '100%' },
});
