import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

type Props = { logo?: ImageRequireSource; color?: string; title?: string; text: string };

/** The coloured band at the top of a campaign's pages. */
export const CampaignHero = ({ logo, color = colors.bg_pelvar_plus, title, text }: Props) => (
  <View style={[styles.band, { backgroundColor: color }]}>
    {logo && (
      <View style={styles.disc}>
        <Image source={logo} resizeMode="contain" style={styles.logo} />
      </View>
    )}
    <View style={sharedStyles.flex1}>
      {title ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <Text style={styles.text}>{text}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_16,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_20,
  },
  disc: {
    padding: spaces.tds_global_space_4,
    borderRadius: radius.tds_global_radius_36,
    backgroundColor: colors.tds_global_color_white,
  },
  logo: { width: spaces.tds_global_space_56, height: spaces.tds_global_space_56 },
  title: { ...fonts.style.tds_ui_font_heading_bold, color: colors.tds_global_color_white },
  text: { ...fonts.style.tds_ui_font_body_semi, color: colors.tds_global_color_white },
});
