import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { ChevronRightIcon } from '@/icons';
import { useLanguage } from '@/localisation/locale';
import { offerStyles } from '../../components/offerStyles';
import type { JoinedLuckyDraw } from '../../types';
import { getLuckyDrawDetail } from '../getLuckyDrawDetail';

export function LuckyDrawMyTicketCard({ luckyDrawMyTicket }: { luckyDrawMyTicket: JoinedLuckyDraw }) {
  const { t } = useTranslation();
  const { title, announcementDate, thumbnailImage } = getLuckyDrawDetail(luckyDrawMyTicket, useLanguage());
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        {luckyDrawMyTicket.enableAnnouncementDate ? (
          <Text style={styles.date}>
            {t('loyalty.luckyDraw.winnerAnnouncementDate', { announcementDate })}
          </Text>
        ) : null}
        <Text numberOfLines={2} style={fonts.style.tds_ui_font_body_semi}>
          {title}
        </Text>
        <View style={offerStyles.row}>
          <Text style={offerStyles.link}>{t('loyalty.luckyDraw.seeMyTicket')}</Text>
          <ChevronRightIcon color={colors.tds_global_color_red_90} />
        </View>
      </View>
      <ResizedImage
        source={{ uri: thumbnailImage }}
        width={spaces.tds_global_space_48}
        height={spaces.tds_global_space_48}
        style={styles.thumbnail}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_20,
    padding: spaces.tds_global_space_16,
  },
  texts: { flex: 6, gap: spaces.tds_global_space_4 },
  date: { ...fonts.style.tds_ui_font_caption_regular, color: colors.tds_global_color_grey_50 },
  thumbnail: {
    flex: 1,
    maxWidth: spaces.tds_global_space_48,
    aspectRatio: 1,
    borderRadius: radius.tds_global_radius_3,
  },
});
