import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ImageStyle, Pressable, StyleSheet, View } from 'react-native';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { ChevronRightThinIcon } from '@/icons';
import { CategoryTitle } from '../../components/items/parts';
import * as metrics from '../../metrics';
import {
  CategoryTreeBrandImagePlaceholder,
  CategoryTreeVerticalMenuItemImagePlaceholder,
} from './placeholders';

const MARKER = [colors.tds_global_color_red_85, colors.tds_global_color_red_110] as const;

export function CategoryTreeGoBackButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-label={t('global.back')}
      testID="back_button"
      onPress={onPress}
      style={styles.back}
    >
      <View style={styles.turned}>
        <ChevronRightThinIcon />
      </View>
    </Pressable>
  );
}

export const CategoryTreeVerticalMenuItemMarker = () => (
  <LinearGradient colors={MARKER} start={[0, 0]} end={[1, 0]} style={styles.marker} />
);

type LogoProps = { logo?: string | null; side: number; style?: ImageStyle; skeleton: ReactNode };

/** Shows the skeleton only while the logo is downloading, so that a cached logo does not flicker. */
function Logo({ logo, side, style, skeleton }: LogoProps) {
  const [isLoading, setIsLoading] = useState(false);
  const size = { width: side, height: side };
  return (
    <View style={size}>
      <ResizedImage
        {...size}
        source={logo ? { uri: logo } : null}
        recyclingKey={logo}
        alt=""
        onProgress={() => setIsLoading(true)}
        onLoadEnd={() => setIsLoading(false)}
        style={[size, style]}
      />
      {isLoading && <View style={styles.cover}>{skeleton}</View>}
    </View>
  );
}

export const CategoryTreeVerticalMenuItemImage = ({ logo }: Pick<LogoProps, 'logo'>) => (
  <Logo
    logo={logo}
    side={metrics.CATEGORY_TREE_VERTICAL_MENU_ITEM_IMAGE_SIZE}
    skeleton={<CategoryTreeVerticalMenuItemImagePlaceholder />}
  />
);

export const CategoryTreeBrandImage = ({ logo }: Pick<LogoProps, 'logo'>) => (
  <Logo
    logo={logo}
    side={metrics.CATEGORY_TREE_BRAND_ITEM_WIDTH}
    style={styles.round}
    skeleton={<CategoryTreeBrandImagePlaceholder />}
  />
);

export const CategoryTreeVerticalMenuItemTitle = (props: { categoryTitle: string; active?: boolean }) => (
  <CategoryTitle style={props.active && styles.active}>{props.categoryTitle}</CategoryTitle>
);

export const CategoryTreeTitle = ({ categoryTitle }: { categoryTitle: string }) => (
  <Text role="heading" style={styles.title}>
    {categoryTitle}
  </Text>
);

export const CategoryTreeBrandTitle = ({ title }: { title: string }) => (
  <CategoryTitle style={styles.brandTitle}>{title}</CategoryTitle>
);

const styles = StyleSheet.create({
  active: { ...fonts.style.tds_ui_font_footnote_semi, color: colors.tds_global_color_red_90 },
  title: { ...fonts.style.tds_ui_font_heading_h3_bold, lineHeight: 30 },
  // Wider than the logo, so that a long name is not broken. The name extends into the gap between two logos.
  brandTitle: { width: 88, maxWidth: 88 },
  back: {
    height: metrics.CATEGORY_TREE_GO_BACK_BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  turned: { transform: [{ rotate: '180deg' }] },
  marker: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: 4,
    borderTopRightRadius: radius.tds_global_radius_4,
    borderBottomRightRadius: radius.tds_global_radius_4,
  },
  cover: { position: 'absolute', inset: 0, backgroundColor: colors.tds_global_color_white },
  round: {
    borderRadius: metrics.CATEGORY_TREE_BRAND_ITEM_WIDTH / 2,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
  },
});
