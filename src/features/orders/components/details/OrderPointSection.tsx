import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { LoyaltyPointsIcon } from '@/icons';
import { inLanguage } from '@/localisation/language';
import { useLanguage } from '@/localisation/locale';
import { LOCALE } from '@/localisation/translator';
import type { OrderPoints } from '../../types';
import { orderStyles } from '../orderStyles';

export function OrderPointSection({ pointsDetails }: { pointsDetails: OrderPoints }) {
  const { t } = useTranslation();
  const isThai = useLanguage() === LOCALE.TH;

  return (
    <View testID="order_points" style={styles.section}>
      <View style={orderStyles.row}>
        <LoyaltyPointsIcon size={spaces.tds_global_space_16} />
        <Text style={[fonts.style.tds_ui_font_body_semi, sharedStyles.flex1]}>
          {t('order.label.pointsEarned')}
        </Text>
        <Text style={fonts.style.tds_ui_font_body_semi}>+{pointsDetails.points ?? '-'}</Text>
      </View>
      <View style={styles.breakdown}>
        <View style={styles.strip} />
        <View style={styles.shares}>
          <Rows of={pointsDetails.pointsDetail}>
            {({ campaignName, campaignNameTh, points }) => (
              <View style={orderStyles.spread}>
                <Text style={[orderStyles.body, orderStyles.shrinks]}>
                  {inLanguage(isThai, campaignName, campaignNameTh) || '-'}
                </Text>
                <Text style={orderStyles.body}>+{points ?? '-'}</Text>
              </View>
            )}
          </Rows>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { ...sharedStyles.divider, gap: spaces.tds_global_space_8, padding: spaces.tds_global_space_16 },
  breakdown: { flexDirection: 'row', gap: spaces.tds_global_space_12 },
  // A yellow strip at the left edge of the screen, outside the padding of the section.
  strip: {
    left: -spaces.tds_global_space_16,
    width: spaces.tds_global_space_12,
    borderTopRightRadius: radius.tds_global_radius_4,
    borderBottomRightRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_yellow,
  },
  shares: { flex: 1, gap: spaces.tds_global_space_4 },
});
