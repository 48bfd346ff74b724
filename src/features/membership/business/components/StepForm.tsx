import type { PropsWithChildren } from 'react';
import type { FieldValues } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { FormInput, type FormInputProps, useField } from '@/design/form/fields';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import type { Business } from '../../types';

/**
 * The props of a step in the business form. Each step passes the complete record to `onContinue`. The last step then also calls
 * `onSubmit`.
 */
export type StepProps = {
  business: Business;
  onContinue: (record: Business) => void;
  onSubmit: (record: Business) => void;
};

type Props = { title?: string; isLast?: boolean; disabled?: boolean; onPress: () => void };

export function StepForm({ title, isLast, disabled, onPress, children }: PropsWithChildren<Props>) {
  const { t } = useTranslation();
  return (
    <View style={formStyles.form}>
      {title && (
        <Text role="heading" style={formStyles.title}>
          {title}
        </Text>
      )}
      {children}
      <Button
        title={t(isLast ? 'business.button.finish' : 'business.button.continue')}
        disabled={disabled}
        style={formStyles.button}
        onPress={() => onPress()}
      />
    </View>
  );
}

/** A text field. "Cancel" in the bar above the keyboard clears only this field. */
export function StepInput<Values extends FieldValues>({
  heading,
  ...input
}: FormInputProps<Values> & { heading?: string }) {
  const { change } = useField(input);
  return (
    <View>
      {heading && <Text style={fonts.style.tds_ui_font_body_semi}>{heading}</Text>}
      <FormInput autoCorrect={false} contextMenuHidden onPressLeftButton={() => change('')} {...input} />
    </View>
  );
}

const formStyles = StyleSheet.create({
  form: { flexGrow: 1, gap: spaces.tds_global_space_12 },
  title: fonts.style.tds_ui_font_heading_h3_semi,
  button: { marginTop: 'auto' },
});
