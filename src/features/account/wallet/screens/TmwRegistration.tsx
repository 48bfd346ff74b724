import { useTranslation } from 'react-i18next';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { accessibility, pressTarget } from '@/design/accessibility';
import { CentredText } from '@/design/atoms/CentredText';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { FormScroll } from '@/design/form/FormScroll';
import { FormInput } from '@/design/form/fields';
import { useAppForm, useFormStatus } from '@/design/form/useAppForm';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { useHeldTab } from '@/navigation/hooks/tabStackHooks';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { setTmwTokenAction } from '../../actions';
import { MAX_PHONE_CHAR, MAX_THAI_ID_CHAR } from '../../constants';
import { getFormattedPhoneNumber, getFormattedThaiNationalID, maskThaiMobile } from '../../masks';
import { selectAccountCustomer, selectTmwData } from '../../selectors';
import { registrationSchema, TmwInputType } from '../schema';

const FIELD = { autoCorrect: false, contextMenuHidden: true, showArrows: false, touchOnlyFilled: true };

const upTo = (digits: number, mask: (text: string) => string) => (typed: string) =>
  typed.replace(/\D/g, '').length > digits ? null : mask(typed);

function PhoneNumberFormatLabel() {
  const { t } = useTranslation();
  return <Text style={styles.example}>{t('kycRegister.labels.example', { number: '088 888 xxxx' })}</Text>;
}

/** Asks for the phone number and the national id, by which the wallet identifies the customer. */
export function TmwRegistration({ navigation, route }: ScreenProps<typeof Routes.TmwRegistration>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const tmwData = useAppSelector(selectTmwData);
  const customer = useAppSelector(selectAccountCustomer);
  const ownPhone = maskThaiMobile(customer?.phone || customer?.mobile);
  const initialValues = { phoneNumber: tmwData?.phoneNumber || ownPhone, thaiId: tmwData?.thaiId ?? '' };
  const { control, handleSubmit, reset } = useAppForm({
    schema: registrationSchema(t),
    initialValues,
    draft: 'wallet',
  });
  useHeldTab(navigation, useFormStatus(control).isDirty);

  function register(values: typeof initialValues) {
    Keyboard.dismiss();
    dispatch(setTmwTokenAction({ ...tmwData, ...values }));
    route.params?.onTmwRegistrationBtnPress?.();
  }

  function startOver() {
    reset(initialValues);
    Keyboard.dismiss();
  }

  return (
    <View style={styles.screen}>
      <FormScroll contentContainerStyle={styles.content}>
        <Image {...accessibility('tmn-logo')} source={imageAssets.tmw} style={styles.logo} />
        <CentredText
          role="heading"
          {...accessibility('tmn-title')}
          style={fonts.style.tds_ui_font_heading_h3_regular}
        >
          {t('truemoney.title.linkTruemoney')}
        </CentredText>
        <CentredText {...accessibility('tmn-desc')} style={styles.description}>
          {t('truemoney.title.linkDescription')}
        </CentredText>
        <FormInput
          {...FIELD}
          {...accessibility(TmwInputType.phoneNumber)}
          control={control}
          name={TmwInputType.phoneNumber}
          keyboardType="phone-pad"
          placeholder={t('truemoney.label.mobileNumber')}
          format={upTo(MAX_PHONE_CHAR, getFormattedPhoneNumber)}
          onPressLeftButton={startOver}
        />
        <PhoneNumberFormatLabel />
        <FormInput
          {...FIELD}
          {...accessibility(TmwInputType.thaiId)}
          control={control}
          name={TmwInputType.thaiId}
          keyboardType="number-pad"
          placeholder={t('truemoney.label.thaiId')}
          format={upTo(MAX_THAI_ID_CHAR, getFormattedThaiNationalID)}
        />
        <View style={styles.footer}>
          <Button
            {...pressTarget('tmn-button')}
            title={t('business.button.continue')}
            onPress={() => handleSubmit(register)()}
          />
        </View>
      </FormScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.tds_global_color_white },
  content: { flexGrow: 1, padding: spaces.tds_global_space_16 },
  logo: { width: 33, height: 33, alignSelf: 'center', marginVertical: spaces.tds_global_space_16 },
  description: {
    ...fonts.style.tds_ui_font_body_regular,
    marginTop: spaces.tds_global_space_8,
    marginBottom: spaces.tds_global_space_16,
    color: colors.tds_global_color_grey_50,
  },
  example: {
    ...fonts.style.tds_ui_font_footnote_regular,
    marginHorizontal: spaces.tds_global_space_16,
    marginBottom: spaces.tds_global_space_8,
    color: colors.tds_global_color_grey_50,
  },
  footer: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: spaces.tds_global_space_16 },
});
