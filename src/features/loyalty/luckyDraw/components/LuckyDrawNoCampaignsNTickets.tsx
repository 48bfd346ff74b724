import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { spaces } from '@/design/tokens/spaces';
import { Routes } from '@/navigation/routes';
import { offerStyles } from '../../components/offerStyles';
import { UploadedImage } from '../../components/UploadedImage';
import { LUCKY_DRAW_NO_DATA_IMAGES } from '../../constants';

export function LuckyDrawNoCampaignsNTickets({ tabName }: { tabName: string }) {
  const { t } = useTranslation();
  const [picture, text] =
    tabName === Routes.LuckyDrawCampaignsTab
      ? ([LUCKY_DRAW_NO_DATA_IMAGES.NO_CAMPAIGNS, 'noCampaigns'] as const)
      : ([LUCKY_DRAW_NO_DATA_IMAGES.NO_TICKETS, 'noTickets'] as const);
  return (
    <View style={[offerStyles.centred, styles.block]}>
      <UploadedImage name={picture} width={90} height={90} />
      <Text style={offerStyles.centredTitle}>{t(`loyalty.luckyDraw.${text}`)}</Text>
      <Text style={offerStyles.centredText}>{t(`loyalty.luckyDraw.${text}Desc`)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '80%', alignSelf: 'center', paddingVertical: spaces.tds_global_space_40 },
});
