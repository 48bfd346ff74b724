import {
  type ComponentType,
  type PropsWithChildren,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useRef,
} from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CloseIcon } from '@/icons/table/controls';
import { spokenName } from '../../accessibility';
import { Text } from '../../atoms/Text';
import { colors } from '../../tokens/colors';
import { fonts } from '../../tokens/fonts';
import { radius } from '../../tokens/radius';
import { spaces } from '../../tokens/spaces';
import { IconButton } from '../IconButton';
import { BUBBLE_COLOR, type LayerOptions, TooltipLayer } from './TooltipLayer';

export const AUTO_CLOSE_DELAY_MS = 3000;
const CLOSE_ICON_SIZE = 21;

type BubbleProps = {
  text?: string;
  textComponent?: () => ReactNode;
  contentContainer?: StyleProp<ViewStyle>;
  hideCloseButton?: boolean;
  closeIconAccessibilityId?: string;
  /** Whether a tap on the bubble closes it. Default: true. */
  closeOnContentInteraction?: boolean;
  onClose?: () => void;
};

type Props = BubbleProps &
  LayerOptions & {
    isVisible?: boolean;
    autoCloseTime?: number;
    disabledAutoClose?: boolean;
    /** Renders a copy of the anchor on top of the tooltip's layer, so that the customer can still tap the anchor. */
    allowChildInteraction?: boolean;
    /**
     * The component that contains the bubble, usually `GapView`. If set, the bubble is in the normal layout below the anchor,
     * not in a layer over the screen.
     */
    modalComponent?: ComponentType<PropsWithChildren>;
    /** The anchor: the element that the bubble explains and points at. */
    children?: ReactNode;
  };

/** Explains its child element in a dark speech bubble. In `onClose`, the caller must set `isVisible` to false. */
export function Tooltip(props: Props) {
  const {
    isVisible,
    onClose,
    autoCloseTime,
    disabledAutoClose,
    allowChildInteraction,
    modalComponent: Holder,
    children,
  } = props;
  const anchorRef = useRef<View>(null);
  const close = useEffectEvent(() => onClose?.());

  useEffect(() => {
    if (!isVisible || disabledAutoClose) return;
    const timer = setTimeout(close, autoCloseTime || AUTO_CLOSE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isVisible, disabledAutoClose, autoCloseTime]);

  return (
    <>
      <View ref={anchorRef} collapsable={false}>
        {children}
      </View>
      {isVisible && Holder && (
        <Holder>
          <View style={props.tooltipStyle}>
            <Bubble {...props} />
          </View>
        </Holder>
      )}
      {isVisible && !Holder && (
        <TooltipLayer {...props} anchorRef={anchorRef} anchorCopy={allowChildInteraction && children}>
          <Bubble {...props} />
        </TooltipLayer>
      )}
    </>
  );
}

function Bubble({
  text,
  textComponent,
  contentContainer,
  hideCloseButton,
  closeIconAccessibilityId,
  closeOnContentInteraction = true,
  onClose,
}: BubbleProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={closeOnContentInteraction ? onClose : undefined}
      style={[styles.bubble, hideCloseButton && styles.withoutClose]}
    >
      <View style={[styles.row, contentContainer]}>
        <View style={styles.content}>
          {text ? <Text style={styles.text}>{text}</Text> : null}
          {textComponent?.()}
        </View>
        {!hideCloseButton && (
          <View style={styles.closeColumn}>
            <IconButton
              accessibilityId={closeIconAccessibilityId || 'close_btn_tooltip'}
              {...spokenName(t('screens.close'))}
              icon={<CloseIcon color={colors.tds_global_color_white} size={CLOSE_ICON_SIZE} />}
              onPress={onClose}
            />
          </View>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bubble: {
    paddingVertical: spaces.tds_global_space_16,
    paddingLeft: spaces.tds_global_space_16,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: BUBBLE_COLOR,
  },
  withoutClose: { paddingRight: spaces.tds_global_space_16 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  content: { flexShrink: 1 },
  text: { ...fonts.style.tds_ui_font_body_regular, color: colors.tds_global_color_white },
  closeColumn: { width: spaces.tds_global_space_48, alignItems: 'center', justifyContent: 'center' },
});
