import { useTranslation } from 'react-i18next';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { accessibility, spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { TextInput, type TextInputHandle } from '@/design/atoms/TextInput';
import { IconButton } from '@/design/components/IconButton';
import { KeyboardInputAccessoryView } from '@/design/components/KeyboardInputAccessoryView';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { CrossCircleOutlinedIconV2, SearchIcon } from '@/icons';

type Props = TextInputProps & {
  inputId: string;
  onInputRef?: (field: TextInputHandle | null) => void;
  isLeftIcon?: boolean;
  /** Whether to show the button that clears the text. */
  isSearchText?: boolean;
  onClearSearchInput?: () => void;
  errorMessage?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The search field at the top of the sheet. */
export function Input({
  inputId,
  onInputRef,
  isLeftIcon,
  isSearchText,
  onClearSearchInput,
  errorMessage,
  containerStyle,
  ...field
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={containerStyle}>
      <View style={styles.pill}>
        {isLeftIcon && <SearchIcon size={16} />}
        <TextInput
          {...accessibility('input_container')}
          {...field}
          ref={onInputRef}
          autoComplete={field.autoComplete ?? 'off'}
          inputAccessoryViewID={inputId}
          style={[styles.text, field.style]}
        />
        {isSearchText && (
          <IconButton
            accessibilityId={`input_${inputId}_clear`}
            {...spokenName(t('search.label.clear'))}
            icon={<CrossCircleOutlinedIconV2 size={24} />}
            onPress={onClearSearchInput}
          />
        )}
      </View>
      {errorMessage ? (
        <Text
          role="alert"
          {...accessibility(`input_${inputId}_error_message_${errorMessage}`)}
          style={styles.error}
        >
          {errorMessage}
        </Text>
      ) : null}
      <KeyboardInputAccessoryView
        nativeID={inputId}
        onPressLeftButton={Keyboard.dismiss}
        onPressRightButton={Keyboard.dismiss}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: spaces.tds_global_space_40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    paddingLeft: spaces.tds_global_space_16,
    paddingRight: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_20,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  text: { ...fonts.style.tds_ui_font_body_regular, flex: 1, alignSelf: 'stretch', padding: 0 },
  error: {
    ...fonts.style.tds_ui_font_footnote_regular,
    marginTop: spaces.tds_global_space_8,
    marginHorizontal: spaces.tds_global_space_16,
    color: colors.tds_global_color_red,
  },
});
