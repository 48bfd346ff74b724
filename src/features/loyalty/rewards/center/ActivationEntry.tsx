import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { fonts } from '@/design/tokens/fonts';
import { Routes } from '@/navigation/routes';
import { getRewardsForRewardCenterAction } from '../../actions';
import { offerStyles } from '../../components/offerStyles';
import { RewardCenterSuccessBox } from '../codes/RewardCenterSuccessBox';
import { RewardCodeForm } from '../codes/RewardCodeForm';
import { useCodeActivation } from '../codes/useCodeActivation';

/** A button that opens the code form in a sheet. Closing the sheet reloads the rewards. */
export function ActivationEntry() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const codeActions = useCodeActivation(Routes.LoyaltyRewardCenter);
  const { isAccepted, isRefused, openCode } = codeActions.attempt;
  const hasEnded = isAccepted || isRefused;
  const isFocused = useIsFocused();
  const [isOpen, setOpen] = useState(false);
  const [wasSeen, setSeen] = useState(false);
  // Opens the sheet again if the result arrives after the customer has closed it.
  const visible = isOpen || (!wasSeen && hasEnded && isFocused);
  const [code, setCode] = useState(openCode);

  function open() {
    setCode(openCode);
    setSeen(false);
    setOpen(true);
  }

  function close() {
    setOpen(false);
    setSeen(hasEnded);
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
          <RewardCodeForm {...codeActions} code={code} setCode={setCode} onCancel={close} />
        )}
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({ question: { ...fonts.style.tds_ui_font_medium_semi, flex: 1 } });
