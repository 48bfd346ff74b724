import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { outcomeOf } from '@/core/outcomes';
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
  /**
   * `taken` resolves to true if the service has saved the choice. The service has then also deleted the licence's number and
   * date.
   */
  onChoose: (wantsAlcohol: boolean, taken: Promise<boolean>) => void;
};

/**
 * The switch for alcohol products. It changes only after the customer has confirmed a pop-up, and changes back if the service
 * does not save the choice.
 */
export function AlcoholSwitch({ chosenType, disabled, onChoose }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const wantsAlcohol = useAppSelector(selectWantsAlcohol);
  const [asked, setAsked] = useState<boolean>();
  const close = () => setAsked(undefined);
  const label = t('TMIDGeneration.message.wantToBuyAlcoholProducts');

  async function send(alcoholOtpn: boolean) {
    const noLicence = { expiryDate: '', licenseNumber: '', name: '' };
    const update = updateUserDocumentActionV2({ ...noLicence, alcoholOtpn, businessType: chosenType });
    const outcome = await outcomeOf(update);
    // Does nothing if the customer has made a newer choice in the meantime.
    if (outcome.is === 'dropped') return false;
    const isTaken = outcome.is === 'done' && outcome.result !== false;
    if (!isTaken) dispatch(setIsLicenseVerificationInfoPopupChecked(!alcoholOtpn));
    return isTaken;
  }

  function choose(wants: boolean) {
    close();
    dispatch(setIsLicenseVerificationInfoPopupChecked(wants));
    onChoose(wants, send(wants));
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
