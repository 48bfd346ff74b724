import { type Ref, use } from 'react';
import { Platform, TextInput as PlatformTextInput, type TextInputProps, type TextStyle } from 'react-native';
import { NoteDraft } from '../components/closeModals';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';

export type TextInputHandle = PlatformTextInput;

/** The bare field under every input: the app's font, and no font scaling. */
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

const base: TextStyle = {
  fontFamily: fonts.family.notoSans.regular,
  // A browser's field has a width and a focus ring of its own; here the box around it decides both.
  ...Platform.select<TextStyle>({ web: { minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 } }),
};
