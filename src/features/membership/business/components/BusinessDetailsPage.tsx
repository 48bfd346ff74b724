import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FormPicker } from '@/design/form/fields';
import { formSchema } from '@/design/form/rules';
import { useAppForm, useFormStatus } from '@/design/form/useAppForm';
import { useLanguage } from '@/localisation/locale';
import { BusinessStep, BusinessType, Page } from '../../types';
import { contactSchema, MAX_CONTACT_PHONE_CHAR } from '../contactRules';
import { businessTypesData } from '../options';
import { choicesOf } from '../questions';
import { completeDetails } from '../steps';
import { StepForm, StepInput, type StepProps } from './StepForm';
import { TypeDetailsStep } from './TypeDetailsStep';

export function BusinessDetailsPage(props: StepProps) {
  const { step, page } = props.business;
  if (step === BusinessStep.contactInfo) return <ContactInfoStep {...props} />;
  if (step === BusinessStep.businessType) return <TypeStep {...props} />;
  return step === BusinessStep.businessAdditionalDetails ? <TypeDetailsStep key={page} {...props} /> : null;
}

function ContactInfoStep({ business, onContinue }: StepProps) {
  const { t } = useTranslation();
  const { contactName, businessName, phoneNumber } = business;
  const { control, handleSubmit } = useAppForm({
    schema: contactSchema(t),
    initialValues: { contactName, businessName, phoneNumber },
    draft: 'business contact',
  });
  const { isValid } = useFormStatus(control);
  const goOn = handleSubmit((values) =>
    onContinue({ ...business, ...values, step: BusinessStep.businessType, page: Page.page1 }),
  );

  return (
    <StepForm title={t('business.contactInfoStep.title')} disabled={!isValid} onPress={goOn}>
      <StepInput
        control={control}
        name="contactName"
        placeholder={t('business.contactInfoStep.label.contactName')}
        description={t('global.required')}
      />
      <StepInput
        control={control}
        name="businessName"
        placeholder={t('business.contactInfoStep.label.businessName')}
      />
      <StepInput
        control={control}
        name="phoneNumber"
        placeholder={t('business.contactInfoStep.label.mobileNumber')}
        keyboardType="phone-pad"
        maxLength={MAX_CONTACT_PHONE_CHAR}
        touchOnFocus
      />
    </StepForm>
  );
}

function TypeStep({ business, onContinue, onSubmit }: StepProps) {
  const { t } = useTranslation();
  const language = useLanguage();
  const { control } = useAppForm({
    schema: formSchema({}),
    initialValues: { businessType: business.businessType },
  });
  const businessType = useWatch({ control, name: 'businessType' });
  const isLast = businessType === BusinessType.notBusinessType;

  function goOn() {
    const record = {
      ...business,
      businessType,
      businessDetails: completeDetails(),
      page: Page.page1,
      step: isLast ? BusinessStep.contactInfo : BusinessStep.businessAdditionalDetails,
      submit: isLast,
    };
    onContinue(record);
    if (isLast) onSubmit(record);
  }

  return (
    <StepForm isLast={isLast} disabled={!businessType} onPress={goOn}>
      <View>
        <FormPicker
          control={control}
          name="businessType"
          label={t('business.label.selectYourType')}
          options={choicesOf(businessTypesData, language)}
        />
      </View>
    </StepForm>
  );
}
