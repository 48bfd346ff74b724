import { type Control, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { FormPicker } from '@/design/form/fields';
import { formSchema } from '@/design/form/rules';
import { useAppForm } from '@/design/form/useAppForm';
import { useLanguage } from '@/localisation/locale';
import {
  type Business,
  type BusinessDetails,
  BusinessStep,
  BusinessType,
  InputAdditionalType,
  Page,
} from '../../types';
import { choicesOf, type Question, questionsFor } from '../questions';
import { completeDetails } from '../steps';
import { StepForm, StepInput, type StepProps } from './StepForm';

type Values = Required<BusinessDetails>;
type Field = { control: Control<Values>; name: keyof Values };

const useDetailsForm = ({ businessType, businessDetails, page }: Business) =>
  useAppForm({
    schema: formSchema({}),
    initialValues: completeDetails(businessDetails),
    draft: `business ${businessType} ${page}`,
  });

export function TypeDetailsStep(props: StepProps) {
  const [first, second] = questionsFor(props.business);
  return first ? <DetailsInputs {...props} first={first} second={second} /> : <OtherPage {...props} />;
}

function DetailsInputs({
  business,
  onContinue,
  onSubmit,
  first,
  second,
}: StepProps & { first: Question; second?: Question }) {
  const { control, getValues } = useDetailsForm(business);
  const [typeL1, typeL2] = useWatch({ control, name: ['typeL1', 'typeL2'] });
  const isPage1 = business.page === Page.page1;
  const needsWords = typeL1 === InputAdditionalType.other || typeL1 === InputAdditionalType.moreThanOne;

  function goOn() {
    const record = { ...business, businessDetails: { ...getValues() } };
    if (isPage1) return onContinue({ ...record, page: Page.page2 });
    onContinue(record);
    onSubmit(record);
  }

  return (
    <StepForm isLast={!isPage1} onPress={goOn}>
      <Choice control={control} name={isPage1 ? 'typeL1' : 'typeL3'} question={first} />
      {isPage1 && needsWords && <FreeText control={control} name="additionalL1" />}
      {second && <Choice control={control} name={isPage1 ? 'typeL2' : 'typeL4'} question={second} />}
      {isPage1 && typeL2 === InputAdditionalType.moreThanOne && (
        <FreeText control={control} name="additionalL2" />
      )}
    </StepForm>
  );
}

function OtherPage({ business, onContinue, onSubmit }: StepProps) {
  const { t } = useTranslation();
  const { control, getValues } = useDetailsForm(business);
  const isBusiness = business.businessType === BusinessType.otherType;

  function finish() {
    const record = {
      ...business,
      businessDetails: { additionalL1: getValues('additionalL1') },
      step: BusinessStep.businessAdditionalDetails,
      page: Page.page1,
      submit: true,
    };
    onContinue(record);
    onSubmit(record);
  }

  return (
    <StepForm
      title={t(isBusiness ? 'business.label.otherBusinessType' : 'business.label.notBusinessType')}
      isLast
      onPress={finish}
    >
      <FreeText control={control} name="additionalL1" />
    </StepForm>
  );
}

function Choice({ question: { label, options }, ...field }: Field & { question: Question }) {
  const { t } = useTranslation();
  const language = useLanguage();
  return (
    <View {...accessibility(label)}>
      <FormPicker {...field} label={t(label)} subLabel={t(label)} options={choicesOf(options, language)} />
    </View>
  );
}

function FreeText(field: Field) {
  const { t } = useTranslation();
  return (
    <StepInput
      {...field}
      {...accessibility('business.label.other')}
      heading={t('business.label.other')}
      description={t('business.label.optional')}
    />
  );
}
