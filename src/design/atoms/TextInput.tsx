import { type Ref, use } from 'react';
import {
  Keyboard,
  Platform,
  TextInput as PlatformTextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { NoteDraft } from '../components/closeModals';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';

export type TextInputHandle = PlatformTextInput;

/** The plain text field inside all inputs. It uses the app's font and ignores the system's font scale. */
export function TextInput({
  style,
  onChangeText,
  ...props
}: TextInputProps & { ref?: Ref<TextInputHandle> }) {
  const noteDraft = use(NoteDraft);

  function change(text: string) {
    noteDraft?.();
    onChangeText?.(text);
  }

  return (
    <PlatformTextInput
      allowFontScaling={false}
      placeholderTextColor={colors.tds_global_color_grey_50}
      underlineColorAndroid={colors.tds_global_opacity_0}
      {...props}
      onChangeText={change}
      style={[base, style]}
    />
  );
}

/**
 * Focuses the field and opens the keyboard. When the customer closes the keyboard with Android's back button, the field keeps
 * the focus, and `focus` alone would do nothing.
 */
export function openKeyboard(field: TextInputHandle | null) {
  if (Platform.OS === 'android' && !Keyboard.isVisible()) field?.blur();
  field?.focus();
}

const base: TextStyle = {
  fontFamily: fonts.family.notoSans.regular,
  // Removes the minimum width and the focus ring that browsers give a text field. The box around the field shows the focus
  // instead.
  ...Platform.select<TextStyle>({ web: { minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 } }),
};
