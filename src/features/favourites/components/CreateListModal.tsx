import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { accessibility } from '@/design/accessibility';
import { Button } from '@/design/components/Button';
import { withBottomSheet } from '@/design/components/GBottomSheet/withBottomSheet';
import { Input } from '@/design/components/Input';
import { useField } from '@/design/form/fields';
import { formSchema, maxLength, textField } from '@/design/form/rules';
import { useAppForm, useFormStatus } from '@/design/form/useAppForm';
import { spaces } from '@/design/tokens/spaces';
import { useStateOfPage } from '@/navigation/hooks/useStateOfPage';
import { FAVOURITE_NAME_CHARACTER_LIMIT, FavouriteModalId } from '../constants';
import { FavouriteSheet } from './FavouriteSheet';

type FormProps = {
  buttonLabel: string;
  intialValues?: { name: string };
  /** The name of a list that could not be created. The form offers this name again. */
  draft?: string;
  onType: (name: string) => void;
  onSubmit: (name: string) => void;
};
type Props = Omit<FormProps, 'onType'> & {
  visible: boolean;
  title: string;
  onClose: () => void;
  backgroundOpacity?: number;
};

const InputInSheet = withBottomSheet(Input);

const nameSchema = (hint: string) =>
  formSchema({
    name: textField({ required: hint, trim: true, rules: [maxLength(FAVOURITE_NAME_CHARACTER_LIMIT, hint)] }),
  });

/** Asks for the name of a list. `onSubmit` gets the name exactly as typed. */
export function CreateListModal({ buttonLabel, intialValues, draft, onSubmit, ...sheet }: Props) {
  // Restores the typed name after another page has covered the screen, because the form unmounts then.
  const [typed, setTyped] = useStateOfPage<string | undefined>('list name', undefined);

  function close() {
    setTyped(undefined);
    sheet.onClose();
  }

  return (
    <FavouriteSheet {...sheet} onClose={close}>
      {(leave) => (
        <NameForm
          buttonLabel={buttonLabel}
          intialValues={intialValues}
          draft={typed ?? draft}
          onType={setTyped}
          onSubmit={(name) => {
            onSubmit(name);
            leave();
          }}
        />
      )}
    </FavouriteSheet>
  );
}

function NameForm({ buttonLabel, intialValues = { name: '' }, draft, onType, onSubmit }: FormProps) {
  const { t } = useTranslation();
  const Field = useFeatureToggle(SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED) ? InputInSheet : Input;
  const hint = t('favourites.message.maxCharacters');
  const [initialValues] = useState(draft ? { name: draft } : intialValues);
  const { control } = useAppForm({ schema: nameSchema(hint), initialValues });
  const { value, change } = useField({ control, name: 'name' });
  const { isValid } = useFormStatus(control);
  const canSubmit = isValid && Boolean(value.trim()) && value !== intialValues.name;

  function type(name: string) {
    onType(name);
    change(name);
  }

  function submit() {
    if (canSubmit) onSubmit(value);
  }

  return (
    <View {...accessibility(FavouriteModalId.CREATE_LIST_MODAL)} style={styles.form}>
      <Field
        inputId="name"
        value={value}
        placeholder={t('favourites.label.listName')}
        description={hint}
        maxLength={FAVOURITE_NAME_CHARACTER_LIMIT}
        autoCorrect={false}
        contextMenuHidden
        onChangeText={type}
        onSubmitEditing={submit}
        onPressLeftButton={() => {
          type('');
          Keyboard.dismiss();
        }}
      />
      <Button title={buttonLabel} disabled={!canSubmit} onPress={submit} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingTop: spaces.tds_global_space_16 },
  button: { marginTop: spaces.tds_global_space_16 },
});
