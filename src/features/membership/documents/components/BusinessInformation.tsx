import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { CustomerSupportModal } from '@/features/account/components/CustomerSupportModal';
import { onPressProfile } from '@/features/account/launchers';
import { selectAccountCustomer } from '@/features/account/selectors';
import { setPrevRouteAction } from '@/features/app/actions';
import { selectSessionId } from '@/features/auth/selectors';
import { selectMultiStoreZipcode } from '@/features/location/selectors';
import { InfoSmIcon } from '@/icons';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { InputButton } from './controls';
import { BusinessInfoPopup } from './popups';

type Props = { businessName?: string; isIndividual: boolean; canEditName: boolean };

/** Displays the customer's names. The reviewer compares the documents with these names. */
export function BusinessInformation({ businessName, isIndividual, canEditName }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const customer = useAppSelector(selectAccountCustomer);
  const zipcode = useAppSelector(selectMultiStoreZipcode);
  const sessionId = useAppSelector(selectSessionId);
  const [isAdviceOpen, setAdviceOpen] = useState(false);
  const openSupportModal = () => setSupportOpen(true);
  const [isSupportOpen, setSupportOpen] = useState(false);
  const closeAdvice = () => setAdviceOpen(false);

  function onProfileEditPress() {
    onPressProfile({ navigate, zipcode, sessionId });
    dispatch(setPrevRouteAction(Routes.MyDocumentsV2));
  }
  const edit = canEditName ? onProfileEditPress : undefined;

  return (
    <View>
      <View style={styles.heading}>
        <Text role="heading" style={fonts.style.tds_ui_font_heading_semi}>
          {t('TMIDGeneration.labels.businessInformation')}
        </Text>
        <IconButton
          icon={<InfoSmIcon size={16} color={colors.tds_global_color_grey_50} />}
          accessibilityId="business_info_button"
          {...spokenName(t('TMIDGeneration.labels.businessInformation'))}
          onPress={() => setAdviceOpen(true)}
        />
      </View>
      {isIndividual && (
        <>
          <InputButton
            label={t('TMIDGeneration.labels.firstName')}
            title={customer?.firstName}
            onPress={edit}
          />
          <InputButton
            label={t('TMIDGeneration.labels.lastName')}
            title={customer?.lastName}
            onPress={edit}
          />
        </>
      )}
      <InputButton
        label={t('TMIDGeneration.labels.businessName')}
        title={businessName}
        preInstructions={t('TMIDGeneration.labels.businessNamePreIntructions')}
        instructionsCTA={t('TMIDGeneration.labels.businessNameIntructionsCTA')}
        postInstructions={t('TMIDGeneration.labels.businessNamePostIntructions')}
        onPressInstructionsCTA={openSupportModal}
      />
      <BusinessInfoPopup isVisible={isAdviceOpen} onClose={closeAdvice} onConfirm={closeAdvice} />
      <CustomerSupportModal open={isSupportOpen} onClose={() => setSupportOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_6 },
});
