import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPriceWithoutDecimal } from '@/core/money';
import { Text } from '@/design/atoms/Text';
import { RenderBoldText } from '@/design/components/RenderBoldText';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { UploadedImage } from '../../components/UploadedImage';
import type { CampaignRegistration } from '../../types';
import { BANNER_HEIGHT } from '../campaignLooks';
import { DetailsPage } from './DetailsPage';

type Described = { campaignDetails: CampaignRegistration };

export function CampaignSignUpContentV2({
  campaignDetails,
  onConfirm,
}: Described & { onConfirm: () => void }) {
  const { registration, mechanic, cta } = campaignDetails;
  return (
    <DetailsPage
      banner={<UploadedImage name={registration?.bannerURL} height={BANNER_HEIGHT} resizeMode="cover" />}
      title={registration?.title}
      description={registration?.desc}
      highlightsTitle={registration?.highlights?.title}
      rules={mechanic?.info}
      buttonTitle={cta}
      onConfirm={onConfirm}
    >
      {registration?.highlights?.info.map((text, index) => (
        <Fragment key={index}>
          <View style={styles.highlight}>
            <View style={styles.disc}>
              <Text style={styles.number}>{index + 1}</Text>
            </View>
            <Text style={styles.text}>{RenderBoldText(text)}</Text>
          </View>
          {index === registration.tierIdx && <TierTable campaignDetails={campaignDetails} />}
        </Fragment>
      ))}
    </DetailsPage>
  );
}

function TierTable({
  campaignDetails: {
    registration: { label },
    theme,
    tiers,
  },
}: Described) {
  const tint = { color: theme?.colors.pointsTextColor };
  return (
    <View style={styles.table}>
      <View style={[styles.row, sharedStyles.divider]}>
        <View style={styles.tier} />
        <Text style={[fonts.style.tds_ui_font_footnote_bold, styles.cell, tint]}>{label?.point}</Text>
        <Text style={[fonts.style.tds_ui_font_footnote_bold, styles.cell]}>{label?.sales}</Text>
      </View>
      <Rows of={tiers} keyOf={({ code }) => code}>
        {({ iconURL, title, points, salesTarget }) => (
          <View style={styles.row}>
            <View style={styles.tier}>
              <UploadedImage name={iconURL} width={32} height={32} />
              <Text style={fonts.style.tds_ui_font_subText_semi}>{title}</Text>
            </View>
            <Text
              style={[fonts.style.tds_ui_font_subText_semi, styles.cell, tint]}
            >{`${points} ${label?.points ?? ''}`}</Text>
            <Text
              style={[fonts.style.tds_ui_font_subText_regular, styles.cell]}
            >{`${formatPriceWithoutDecimal(salesTarget)}฿`}</Text>
          </View>
        )}
      </Rows>
    </View>
  );
}

const styles = StyleSheet.create({
  highlight: {
    flexDirection: 'row',
    gap: spaces.tds_global_space_12,
    marginHorizontal: spaces.tds_global_space_16,
  },
  disc: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.tds_global_radius_12,
    backgroundColor: colors.tds_global_color_grey_80,
  },
  number: { ...fonts.style.tds_ui_font_footnote_bold, color: colors.tds_global_color_white },
  text: { ...fonts.style.tds_ui_font_body_regular, flex: 1 },
  table: { marginHorizontal: spaces.tds_global_space_16 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spaces.tds_global_space_6 },
  tier: { flex: 3, flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
  cell: { flex: 2.5, textAlign: 'center' },
});
