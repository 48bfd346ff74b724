import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { Switcher } from '@/design/components/Switcher';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { setIsLicenseVerificationInfoPopupChecked, updateUserDocumentActionV2 } from '../../actions';
import { selectWantsAlcohol } from '../../selectors';
import type { TMIDCustomerType } from '../../types';
import { AlcoholLicenseVerificationInfoPopup, DeleteFilePopup } from './popups';

type Props = {
  chosenType?: TMIDCustomerType;
  disabled?: boolean;
  /** The service has taken the new choice, and has forgotten the licence's number and date. */
  onChanged: (wantsAlcohol: boolean) => void;
};

/** It moves only through its pop-ups, and moves back when the service does not take the choice. */
export function AlcoholSwitch({ chosenType, disabled, onChanged }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const wantsAlcohol = useAppSelector(selectWantsAlcohol);
  const [asked, setAsked] = useState<boolean>();
  const close = () => setAsked(undefined);
  const label = t('TMIDGeneration.message.wantToBuyAlcoholProducts');

  function choose(alcoholOtpn: boolean) {
    close();
    dispatch(setIsLicenseVerificationInfoPopupChecked(alcoholOtpn));
    dispatch(
      updateUserDocumentActionV2({
        expiryDate: '',
        licenseNumber: '',
        name: '',
        alcoholOtpn,
        businessType: chosenType,
        callback: () => onChanged(alcoholOtpn),
        callbackFail: () => dispatch(setIsLicenseVerificationInfoPopupChecked(!alcoholOtpn)),
      }),
    );
  }

  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Switcher label={label} isChecked={wantsAlcohol} disabled={disabled} onToggle={setAsked} />
      <AlcoholLicenseVerificationInfoPopup
        isVisible={asked === true}
        customerType={chosenType}
        onClose={close}
        onConfirm={() => choose(true)}
      />
      <DeleteFilePopup isVisible={asked === false} onClose={close} onConfirm={() => choose(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { ...fonts.style.tds_ui_font_body_semi, flex: 1, marginRight: spaces.tds_global_space_16 },
});
