import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CentredText } from '../atoms/CentredText';
import { FlashMessageHost } from '../flashMessage/FlashMessageHost';
import { overlayFlashMessageRef } from '../flashMessage/showFlashMessage';
import { sharedStyles } from '../sharedStyles';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';
import { Button } from './Button';
import { SystemModal } from './SystemModal';

export type ModalProps = {
  visible: boolean;
  testID?: string;
  customHeader?: ReactNode;
  icon?: ReactNode;
  title?: string;
  description?: string;
  /** Shown instead of `description`. */
  descriptionBlock?: ReactNode;
  onCancel?: () => void;
  cancelButtonTitle?: string;
  onConfirm?: () => void;
  confirmButtonTitle?: string;
  column?: boolean;
  columnReverse?: boolean;
  /** Outlines the confirm button and fills the cancel button, instead of the reverse. */
  inverseButtonStyle?: boolean;
  buttonSmall?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  cancelButtonStyle?: StyleProp<ViewStyle>;
  confirmButtonStyle?: StyleProp<ViewStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
};

/** A dialog in the middle of the screen. Only its buttons close it. Android's back button acts like the cancel button. */
export function Modal(props: ModalProps) {
  const { visible, customHeader, icon, title, description, descriptionBlock } = props;
  if (!visible) return null;

  return (
    <SystemModal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={props.cancelButtonTitle ? props.onCancel : undefined}
    >
      <View style={styles.veil}>
        <View testID={props.testID} style={styles.card}>
          {customHeader}
          <View style={styles.information}>
            {icon}
            {title ? (
              <CentredText role="heading" style={[styles.title, props.titleStyle]}>
                {title}
              </CentredText>
            ) : null}
            {descriptionBlock ||
              (description ? (
                <CentredText
                  style={[styles.description, icon && !title ? styles.spaced : null, props.descriptionStyle]}
                >
                  {description}
                </CentredText>
              ) : null)}
          </View>
          <Answers {...props} />
        </View>
      </View>
      <FlashMessageHost ref={overlayFlashMessageRef} />
    </SystemModal>
  );
}

function Answers({
  onCancel,
  cancelButtonTitle,
  onConfirm,
  confirmButtonTitle,
  column,
  columnReverse,
  inverseButtonStyle,
  buttonSmall = true,
  cancelButtonStyle,
  confirmButtonStyle,
  buttonContainerStyle,
}: ModalProps) {
  const stacked = column || columnReverse;
  const flexDirection = columnReverse ? 'column-reverse' : column ? 'column' : 'row';
  const canConfirm = onConfirm && confirmButtonTitle;

  return (
    <View style={[styles.answers, { flexDirection }, buttonContainerStyle]}>
      {onCancel && cancelButtonTitle ? (
        <Button
          title={cancelButtonTitle}
          onPress={onCancel}
          outline={!inverseButtonStyle}
          small={buttonSmall}
          style={
            stacked
              ? [columnReverse && canConfirm ? styles.spaced : null, cancelButtonStyle, styles.above]
              : [sharedStyles.flex1, canConfirm ? styles.before : null, cancelButtonStyle]
          }
        />
      ) : null}
      {canConfirm ? (
        <Button
          title={confirmButtonTitle}
          onPress={onConfirm}
          outline={inverseButtonStyle}
          small={buttonSmall}
          style={[!stacked && sharedStyles.flex1, confirmButtonStyle]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spaces.tds_global_space_16,
    backgroundColor: colors.withOpacity(colors.tds_global_color_black, 0.2),
  },
  card: {
    width: '100%',
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_24,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_white,
  },
  information: { alignItems: 'center', paddingHorizontal: spaces.tds_global_space_8 },
  title: {
    ...fonts.style.tds_ui_font_heading_h3_regular,
    marginTop: spaces.tds_global_space_32,
  },
  description: {
    ...fonts.style.tds_ui_font_body_regular,
    color: colors.tds_global_color_grey_50,
  },
  answers: { justifyContent: 'center', marginTop: spaces.tds_global_space_24 },
  before: { marginRight: spaces.tds_global_space_16 },
  above: { marginBottom: spaces.tds_global_space_16 },
  spaced: { marginTop: spaces.tds_global_space_16 },
});
