import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { sharedStyles } from '@/design/sharedStyles';
import { OrangeSuccessIcon } from '@/icons';
import { offerStyles } from '../../components/offerStyles';

type Props = { campaignTitle?: string; winnerAnnouncementDate?: string; onBack: () => void };

export function LuckyDrawJoinSuccess({ campaignTitle, winnerAnnouncementDate, onBack }: Props) {
  const { t } = useTranslation();
  return (
    <View testID="lucky_draw_joined" style={offerStyles.centred}>
      <OrangeSuccessIcon />
      <Text role="heading" style={offerStyles.centredTitle}>
        {t('loyalty.luckyDraw.joinSuccessTitle', { campaignTitle })}
      </Text>
      {winnerAnnouncementDate ? (
        <Text style={offerStyles.centredText}>
          {t('loyalty.luckyDraw.joinSuccessDesc', { winnerAnnouncementDate })}
        </Text>
      ) : null}
      <View style={offerStyles.buttons}>
        <Button
          title={t('loyalty.luckyDraw.backToAllCampaigns')}
          onPress={onBack}
          style={sharedStyles.flex1}
        />
      </View>
    </View>
  );
}
