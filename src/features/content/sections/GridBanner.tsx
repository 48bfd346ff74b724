import { StyleSheet, View } from 'react-native';
import type { HotdealContract } from '@/clients/library/pageStructure/contracts';
import { pressTarget } from '@/design/accessibility';
import { Chip } from '@/design/atoms/Chip';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { PressableCustom } from '@/design/components/PressableCustom';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

const PICTURE = { width: 168, height: 168 };
export const GRID_BANNER = { width: PICTURE.width, height: 285 };
const LOGO = { width: 32, height: 32 };
const LIGHT_TEXT = { header: colors.tds_global_color_white, subtitle: colors.tds_global_color_grey_10 };
const DARK_TEXT = { header: colors.tds_global_color_black, subtitle: colors.tds_global_color_grey_50 };

type Props = { tile: Omit<HotdealContract, 'name' | 'target'>; onPress: () => void };

/** The tile of a hot deal. */
export function GridBanner({ tile, onPress }: Props) {
  const ink = tile.isDarkText ? DARK_TEXT : LIGHT_TEXT;
  return (
    <PressableCustom
      role="link"
      {...pressTarget('grid_banner_item')}
      style={[styles.tile, !!tile.backgroundColour && { backgroundColor: tile.backgroundColour }]}
      onPress={onPress}
    >
      <View style={styles.words}>
        <View style={styles.marks}>
          {tile.chip ? <Chip>{tile.chip}</Chip> : <View />}
          <ResizedImage
            {...LOGO}
            source={tile.promoLogoUrl ? { uri: tile.promoLogoUrl } : null}
            alt=""
            resizeMode="contain"
            style={LOGO}
          />
        </View>
        <Text numberOfLines={2} style={[styles.header, { color: ink.header }]}>
          {tile.header}
        </Text>
        <Text numberOfLines={1} style={[fonts.style.tds_ui_font_caption_regular, { color: ink.subtitle }]}>
          {tile.subtitle}
        </Text>
      </View>
      <ResizedImage {...PICTURE} source={{ uri: tile.image }} alt="" resizeMode="contain" style={PICTURE} />
    </PressableCustom>
  );
}

const BARS = [
  { key: 'chip', height: 16, width: '50%', marginBottom: spaces.tds_global_space_8 },
  { key: 'header', height: 16, width: '100%', marginBottom: spaces.tds_global_space_8 },
  { key: 'subtitle', height: 16, width: '50%' },
  { key: 'picture', height: 32, width: '100%', marginTop: spaces.tds_global_space_40 },
] as const;

export const CarouselSkeletonLoader = () => (
  <View style={styles.skeletons}>
    <CommonSkeletonPlaceholder layout={BARS} containerStyle={styles.skeleton} />
    <CommonSkeletonPlaceholder layout={BARS} containerStyle={styles.skeleton} />
  </View>
);

const styles = StyleSheet.create({
  tile: {
    ...GRID_BANNER,
    justifyContent: 'space-between',
    borderRadius: radius.tds_global_radius_8,
  },
  words: { padding: spaces.tds_global_space_8, paddingBottom: 0 },
  marks: {
    height: LOGO.height,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spaces.tds_global_space_4,
  },
  header: { ...fonts.style.tds_ui_font_body_semi, lineHeight: 24 },
  skeletons: { flexDirection: 'row' },
  skeleton: {
    width: '50%',
    paddingTop: 144,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_12,
  },
});
