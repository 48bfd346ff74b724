import { useTranslation } from 'react-i18next';
import {
  InputAccessoryView,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ChevronRightSmIcon } from '@/icons';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { spaces } from '../tokens/spaces';

export type KeyboardBarProps = {
  leftButtonTitle?: string;
  rightButtonTitle?: string;
  leftButtonStyle?: StyleProp<ViewStyle>;
  rightButtonStyle?: StyleProp<ViewStyle>;
  leftButtonTitleStyle?: StyleProp<TextStyle>;
  rightButtonTitleStyle?: StyleProp<TextStyle>;
  onPressLeftButton?: () => void;
  onPressRightButton?: () => void;
} & KeyboardArrowProps;

export type KeyboardArrowProps = {
  /** Shows arrows to the previous and the next field instead of the left button. */
  showArrows?: boolean;
  previousArrowDisabled?: boolean;
  nextArrowDisabled?: boolean;
  onPressPreviousArrow?: () => void;
  onPressNextArrow?: () => void;
};

/**
 * The bar above the keyboard on iOS. It appears for each field whose `inputAccessoryViewID` is `nativeID`. Other platforms have
 * no such bar.
 */
export function KeyboardInputAccessoryView({ nativeID, ...bar }: KeyboardBarProps & { nativeID: string }) {
  if (Platform.OS !== 'ios') return null;
  return (
    <InputAccessoryView nativeID={nativeID} backgroundColor={colors.tds_global_color_white}>
      <KeyboardBar {...bar} />
    </InputAccessoryView>
  );
}

export function KeyboardBar(props: KeyboardBarProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      {props.showArrows ? (
        <View style={styles.arrows}>
          <Arrow
            direction="previous"
            disabled={props.previousArrowDisabled}
            onPress={props.onPressPreviousArrow}
          />
          <Arrow direction="next" disabled={props.nextArrowDisabled} onPress={props.onPressNextArrow} />
        </View>
      ) : (
        <Pressable
          role="button"
          onPress={props.onPressLeftButton}
          style={[styles.button, props.leftButtonStyle]}
        >
          <Text style={[styles.title, props.leftButtonTitleStyle]}>
            {props.leftButtonTitle || t('global.cancel')}
          </Text>
        </Pressable>
      )}
      <Pressable
        role="button"
        onPress={props.onPressRightButton}
        style={[styles.button, styles.rightButton, props.rightButtonStyle]}
      >
        <Text style={[styles.title, styles.rightTitle, props.rightButtonTitleStyle]}>
          {props.rightButtonTitle || t('global.done')}
        </Text>
      </Pressable>
    </View>
  );
}

type ArrowProps = { direction: 'previous' | 'next'; disabled?: boolean; onPress?: () => void };

function Arrow({ direction, disabled, onPress }: ArrowProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      testID={`keyboard_${direction}_arrow`}
      aria-label={t(direction === 'next' ? 'global.next' : 'screens.previous')}
      disabled={disabled}
      onPress={onPress}
      style={styles.arrow}
    >
      <View style={styles[direction]}>
        <ChevronRightSmIcon
          color={disabled ? colors.tds_global_color_grey_30 : colors.tds_global_color_red}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 61,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    backgroundColor: colors.tds_global_color_white,
  },
  arrows: {
    flexDirection: 'row',
    gap: spaces.tds_global_space_24,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  arrow: { width: 24, height: 60, alignItems: 'center', justifyContent: 'center' },
  previous: { transform: [{ rotate: '-90deg' }] },
  next: { transform: [{ rotate: '90deg' }] },
  button: { width: '50%', alignItems: 'flex-start', justifyContent: 'center' },
  rightButton: { marginLeft: 'auto', alignItems: 'flex-end' },
  title: {
    ...fonts.style.tds_ui_font_heading_h3_regular,
    color: colors.tds_global_color_grey_50,
    textAlign: 'right',
    marginHorizontal: spaces.tds_global_space_16,
  },
  rightTitle: { color: colors.tds_global_color_red, fontFamily: fonts.family.notoSans.semi },
});
