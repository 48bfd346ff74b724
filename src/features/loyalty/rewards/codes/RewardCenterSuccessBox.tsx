import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { ICONS_FILE_NAME } from '@/features/product/constants';
import { offerStyles } from '../../components/offerStyles';
import { UploadedImage } from '../../components/UploadedImage';

type Props = { onClose: () => void; viewReward?: () => void; entry: boolean };

export function RewardCenterSuccessBox({ onClose, viewReward, entry }: Props) {
  const { t } = useTranslation();
  return (
    <View testID="reward_activated" style={offerStyles.centred}>
      <Text role="heading" style={offerStyles.centredTitle}>
        {t('loyalty.rewardCenter.successTitle')}
      </Text>
      <UploadedImage name={ICONS_FILE_NAME.REWARD_SUCCESS_ICON} width={140} height={120} />
      <Text style={offerStyles.centredText}>{t('loyalty.rewardCenter.success')}</Text>
      <View style={offerStyles.buttons}>
        {entry && viewReward ? (
          <>
            <Button
              outline
              title={t('loyalty.rewardCenter.later')}
              onPress={onClose}
              style={sharedStyles.flex1}
            />
            <Button
              title={t('loyalty.rewardCenter.viewReward')}
              onPress={viewReward}
              style={sharedStyles.flex1}
            />
          </>
        ) : (
          <Button title={t('loyalty.rewardCenter.ok')} onPress={onClose} style={sharedStyles.flex1} />
        )}
      </View>
    </View>
  );
}

/** The older version of the message that a reward was activated. */
export function Congratulations({ onClose, viewReward }: Omit<Props, 'entry'>) {
  const { t } = useTranslation();
  const texts = 'loyalty.welcomeCampaign.congratulationsModal';
  return (
    <View testID="reward_activated" style={offerStyles.centred}>
      <Image
        source={imageAssets.congratulationsWelcomeCampaign}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text role="heading" style={offerStyles.centredTitle}>
        {t(`${texts}.title`)}
      </Text>
      <Text style={offerStyles.centredText}>{t(`${texts}.unlockDescription`)}</Text>
      <Text style={offerStyles.centredText}>{t(`${texts}.startShoppingDescription`)}</Text>
      <View style={offerStyles.buttons}>
        <Button title={t(`${texts}.viewRewards`)} onPress={viewReward} style={sharedStyles.flex1} />
        <Button outline title={t(`${texts}.later`)} onPress={onClose} style={sharedStyles.flex1} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: spaces.tds_global_space_120 } });
