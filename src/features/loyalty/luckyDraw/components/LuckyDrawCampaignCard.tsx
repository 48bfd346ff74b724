import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IS_NARROW_SCREEN } from '@/configuration/constants/layout';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { useLanguage } from '@/localisation/locale';
import { offerStyles } from '../../components/offerStyles';
import { PointsAmount } from '../../components/PointsAmount';
import type { LuckyDraw } from '../../types';
import { getLuckyDrawDetail } from '../getLuckyDrawDetail';

const THUMBNAIL = IS_NARROW_SCREEN ? 112 : 150;

type Props = { luckyDrawCampaign: LuckyDraw; joinCampaign: () => void };

export function LuckyDrawCampaignCard({ luckyDrawCampaign, joinCampaign }: Props) {
  const { t } = useTranslation();
  const { title, period, thumbnailImage, points, isFullyRedeemed } = getLuckyDrawDetail(
    luckyDrawCampaign,
    useLanguage(),
  );
  return (
    <View style={styles.card}>
      <View style={styles.thumbnail}>
        <ResizedImage
          source={{ uri: thumbnailImage }}
          width={THUMBNAIL}
          height={THUMBNAIL}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={styles.column}>
        <Text style={offerStyles.note}>{period}</Text>
        <Text numberOfLines={2} style={fonts.style.tds_ui_font_body_semi}>
          {title}
        </Text>
        <View style={styles.foot}>
          <PointsAmount points={points} />
          {isFullyRedeemed ? (
            <Text style={styles.redeemed}>{t('loyalty.luckyDraw.fullyRedeemed')}</Text>
          ) : (
            <Button
              small
              title={t('loyalty.luckyDraw.join')}
              onPress={joinCampaign}
              style={styles.join}
              textStyle={styles.joinTitle}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    borderWidth: 2,
    borderColor: colors.tds_global_color_grey_10,
    borderRadius: radius.tds_global_radius_8,
  },
  thumbnail: {
    width: THUMBNAIL,
    minHeight: THUMBNAIL,
    overflow: 'hidden',
    borderRadius: radius.tds_global_radius_6,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  column: { flex: 1, gap: spaces.tds_global_space_4, padding: spaces.tds_global_space_12 },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: spaces.tds_global_space_12,
    marginTop: 'auto',
  },
  redeemed: { ...fonts.style.tds_ui_font_footnote_semi, color: colors.tds_global_color_grey_40 },
  joinTitle: { ...fonts.style.tds_ui_font_footnote_bold, color: colors.tds_global_color_white },
  join: { height: spaces.tds_global_space_36 },
});
