import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { fonts } from '@/design/tokens/fonts';
import { Routes } from '@/navigation/routes';
import { getRewardsForRewardCenterAction } from '../../actions';
import { offerStyles } from '../../components/offerStyles';
import { ActivateWelcomeCampaignResponseType } from '../../loyaltyEnums';
import { RewardCenterSuccessBox } from '../codes/RewardCenterSuccessBox';
import { RewardCodeForm } from '../codes/RewardCodeForm';
import { useCodeActivation } from '../codes/useCodeActivation';
import { selectCodeActivation } from '../selectors';

/** A button that opens the code form in a sheet. Closing the sheet reloads the rewards. */
export function ActivationEntry() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const codeActions = useCodeActivation(Routes.LoyaltyRewardCenter);
  const { isShowWelcomeCampaignBanner: state } = useAppSelector(selectCodeActivation);
  const isFocused = useIsFocused();
  const [isOpen, setOpen] = useState(false);
  const [wasSent, setSent] = useState(false);
  const isAccepted = state === ActivateWelcomeCampaignResponseType.SUCCESS;
  // A success that comes after the sheet was closed brings it back.
  const visible = isOpen || (wasSent && isAccepted && isFocused);
  const [code, setCode] = useState('');

  function open() {
    codeActions.triggerInitialCall();
    setCode('');
    setOpen(true);
  }

  function send(typed: string) {
    setSent(true);
    codeActions.handleActivateButtonPress(typed);
  }

  function close() {
    setOpen(false);
    if (isAccepted) setSent(false);
  }

  function afterClosing() {
    codeActions.triggerInitialCall();
    dispatch(getRewardsForRewardCenterAction());
  }

  return (
    <View style={[offerStyles.bottomBar, offerStyles.spread]}>
      <Text style={styles.question}>{t('loyalty.rewardCenter.entryTitle')}</Text>
      <Button
        small
        testId="activate_rewards"
        title={t('loyalty.rewardCenter.myRewardsTab.activateRewards')}
        onPress={open}
      />
      <BottomSheet visible={visible} onDismiss={close} onClose={afterClosing}>
        {isAccepted ? (
          <RewardCenterSuccessBox entry={false} onClose={close} />
        ) : (
          <RewardCodeForm
            {...codeActions}
            handleActivateButtonPress={send}
            code={code}
            setCode={setCode}
            onCancel={close}
          />
        )}
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({ question: { ...fonts.style.tds_ui_font_medium_semi, flex: 1 } });
