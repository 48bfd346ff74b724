import type { PropsWithChildren } from 'react';
import {
  Image,
  type ImageRequireSource,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { ChevronRightIcon, GetPoints } from '@/icons';
import type { TierBadge } from '../tiers';

type Styled = { containerStyle?: StyleProp<ViewStyle> };

export const CampaignNameBadge = ({
  title,
  logo,
  backgroundColor,
}: {
  title: string;
  logo: ImageRequireSource;
  backgroundColor: string;
}) => (
  <View style={[styles.pill, { backgroundColor }]}>
    <Image source={logo} resizeMode="contain" style={styles.pillLogo} />
    <Text style={styles.pillTitle}>{title}</Text>
  </View>
);

export const CampaignAchievementBox = ({ children, containerStyle }: PropsWithChildren<Styled>) => (
  <View style={[styles.box, containerStyle]}>
    <GetPoints size={25} />
    <Text style={styles.boxText}>{children}</Text>
  </View>
);

type TierButtonProps = { Icon?: TierBadge; name?: string; onPress: () => void; disabled?: boolean };

export const CampaignTierButton = ({ Icon, name, onPress, disabled }: TierButtonProps) => (
  <Pressable
    role="button"
    hitSlop={spaces.tds_global_space_8}
    disabled={disabled}
    onPress={onPress}
    style={styles.tierButton}
  >
    {Icon && <Icon size={20} />}
    <Text style={fonts.style.tds_ui_font_caption_semi}>{name}</Text>
    <ChevronRightIcon size={14} />
  </Pressable>
);

type BannerProps = Styled & {
  title: string;
  description: string;
  logo: ImageRequireSource;
  handleCTA: () => void;
};

export const ExclusiveCampaignEligiblityBanner = ({
  title,
  description,
  logo,
  handleCTA,
  containerStyle,
}: BannerProps) => (
  <Pressable
    role="button"
    onPress={handleCTA}
    style={({ pressed }) => [styles.banner, containerStyle, pressed && styles.pressed]}
  >
    <Image source={logo} resizeMode="contain" style={styles.bannerLogo} />
    <View style={sharedStyles.flex1}>
      <Text style={fonts.style.tds_ui_font_subText_bold}>{title}</Text>
      <Text style={fonts.style.tds_ui_font_subText_regular}>{description}</Text>
    </View>
    <ChevronRightIcon size={16} />
  </Pressable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spaces.tds_global_space_8,
    height: 20,
    marginTop: spaces.tds_global_space_4,
    paddingRight: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_8,
  },
  pillLogo: { width: 20, height: 20 },
  pillTitle: { ...fonts.style.tds_ui_font_caption_bold, color: colors.tds_global_color_white },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_yellow_5,
  },
  boxText: { ...fonts.style.tds_ui_font_footnote_semi, flexShrink: 1 },
  tierButton: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_4,
    height: spaces.tds_global_space_32,
    paddingHorizontal: spaces.tds_global_space_8,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_30,
    borderRadius: radius.tds_global_radius_8,
  },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    minHeight: 56,
    paddingVertical: spaces.tds_global_space_6,
    paddingHorizontal: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_light_blue,
  },
  bannerLogo: { width: 32, height: 32 },
  pressed: { opacity: 0.5 },
});
