import { useEffect, useEffectEvent, useState } from 'react';
import { useFormState, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';
import { accessibility, pressTarget } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { Input } from '@/design/components/Input';
import { formSchema, textField } from '@/design/form/rules';
import { useAppForm } from '@/design/form/useAppForm';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { texts } from '../textStyles';
import { VoucherText } from '../VoucherText';
import { FoldButton, panelStyles, useFolding } from './panel';

type Props = {
  /** The code of the applied voucher. */
  intialValues?: { voucher: string };
  error?: string;
  onSubmit: (code: string, fold: () => void) => Promise<void>;
  onEmpty?: () => void;
  handleDelete?: () => unknown;
};

const NO_VOUCHER = { voucher: '' };

export function VoucherForm({ intialValues = NO_VOUCHER, error, onSubmit, onEmpty, handleDelete }: Props) {
  const { t } = useTranslation();
  const { isOpen, toggle, fold } = useFolding();
  const content = intialValues.voucher ? (
    <VoucherText text={intialValues.voucher} onClose={handleDelete} />
  ) : (
    <Entry error={error} onEmpty={onEmpty} onSubmit={(code) => onSubmit(code, fold)} />
  );

  return (
    <View {...accessibility('vocuher_form')} style={[panelStyles.panel, isOpen && panelStyles.open]}>
      <View style={panelStyles.row}>
        <Text style={[texts.mediumSemi, sharedStyles.flex1]}>{t('voucher.label.applyVouchers')}</Text>
        <FoldButton name={t('voucher.label.applyVouchers')} isOpen={isOpen} toggle={toggle} />
      </View>
      {isOpen && content}
      {isOpen && !!error && (
        <Text role="alert" style={[texts.smallSemi, texts.red]}>
          {error}
        </Text>
      )}
    </View>
  );
}

function Entry({
  error,
  onEmpty,
  onSubmit,
}: Pick<Props, 'error' | 'onEmpty'> & { onSubmit: (code: string) => Promise<void> }) {
  const { t } = useTranslation();
  const placeholder = t('voucher.label.voucherCode');
  const schema = formSchema({ voucher: textField({ required: placeholder, trim: true }) });
  const { control, setValue, handleSubmit } = useAppForm({ schema, initialValues: NO_VOUCHER });
  const code = useWatch({ control, name: 'voucher' });
  const { isSubmitting } = useFormState({ control });
  // After an error, the button is disabled until the customer types again.
  const [answeredError, setAnsweredError] = useState<string>();
  const isLocked = Boolean(error) && error !== answeredError;

  const reportEmpty = useEffectEvent(() => onEmpty?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: also clears an error that arrives while the field is empty
  useEffect(() => {
    if (!code) reportEmpty();
  }, [code, error]);

  function submit() {
    if (isSubmitting) return;
    void handleSubmit(({ voucher }) => {
      Keyboard.dismiss();
      return onSubmit(voucher);
    })();
  }

  return (
    <View style={panelStyles.row}>
      <Input
        {...accessibility('vocuher_input')}
        inputId="voucher"
        value={code}
        placeholder={placeholder}
        autoCapitalize="characters"
        autoCorrect={false}
        contextMenuHidden
        containerStyle={[panelStyles.field, !!error && styles.faulty]}
        labelStyle={!!error && texts.red}
        onChangeText={(typed) => {
          setAnsweredError(error);
          setValue('voucher', typed);
        }}
        onSubmitEditing={submit}
        onPressRightButton={submit}
        onPressLeftButton={() => {
          setValue('voucher', '');
          Keyboard.dismiss();
        }}
      />
      <Button
        {...pressTarget('vocuher_apply_button')}
        title={t('global.apply')}
        outline={!isLocked}
        disabled={isLocked}
        loader={isSubmitting}
        onPress={submit}
        style={sharedStyles.flex1}
      />
    </View>
  );
}

const styles = StyleSheet.create({ faulty: { borderColor: colors.tds_global_color_red_90 } });
