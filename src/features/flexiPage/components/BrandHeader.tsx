import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import type { BrandContract } from '@/clients/library/pageStructure/contracts';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { pressTarget } from '@/design/accessibility';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { useShare } from '@/design/flashMessage/useShare';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { track } from '@/features/content/hooks/contentAnalytics';
import { FilledStoreIcon } from '@/icons';
import { translator } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import { shareSheet } from '@/platform/share';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { ShareType } from '@/tracking/events';
import { trackError } from '@/tracking/trackError';
import { getFlexiPageDeepLink } from '../getFlexiPageDeepLink';

const BLOCK = { width: SCREEN_WIDTH, height: 80 };
const LOGO = { width: 56, height: 56 };
const BUTTON = { width: 32, height: 32 };

type Page = { brandTitle?: string; flexiPageHandle: string };

async function share({ brandTitle, flexiPageHandle }: Page) {
  try {
    const generatedLink = await getFlexiPageDeepLink(flexiPageHandle);
    track(AnalyticsEvents.Common.SHARE_CLICK, {
      generatedLink,
      shareType: ShareType.FLEXI_PAGE,
      flexiPageHandle,
      flexiPageTitle: brandTitle,
      pageName: Routes.FlexiPage,
    });
    return await shareSheet.share(
      `${translator.t('flexiPage.shareMessage', { brandTitle })}: ${generatedLink}`,
    );
  } catch (failure) {
    trackError(failure);
    return 'failed';
  }
}

function BrandHeaderShareButton(page: Page) {
  const { t } = useTranslation();
  const press = useShare(() => share(page));

  return (
    <Pressable
      role="button"
      aria-label={t('product.share.label')}
      {...pressTarget('share_button')}
      hitSlop={spaces.tds_global_space_8}
      style={[styles.disc, styles.button]}
      onPress={press}
    >
      <Image
        source={imageAssets.share}
        alt=""
        tintColor={colors.tds_global_color_white}
        contentFit="contain"
        style={styles.glyph}
      />
    </Pressable>
  );
}

export function BrandHeader({
  brandData,
  brandTitle = '',
  flexiPageHandle,
}: Page & { brandData: BrandContract }) {
  const { brandLogoUrl: logo, brandBackgroundHeaderUrl: background } = brandData;
  return (
    <View testID="brand_header" style={styles.block}>
      {!!background && (
        <ResizedImage {...BLOCK} source={{ uri: background }} alt="" style={StyleSheet.absoluteFill}>
          <View style={styles.veil} />
        </ResizedImage>
      )}
      <View style={[styles.disc, styles.logo]}>
        {logo ? (
          <ResizedImage {...LOGO} source={{ uri: logo }} alt="" resizeMode="contain" style={LOGO} />
        ) : (
          <FilledStoreIcon size={28} />
        )}
      </View>
      <Text role="heading" numberOfLines={2} style={styles.title}>
        {brandTitle}
      </Text>
      <BrandHeaderShareButton brandTitle={brandTitle} flexiPageHandle={flexiPageHandle} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    height: BLOCK.height,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    marginBottom: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_brown_10,
  },
  veil: { flex: 1, backgroundColor: 'rgba(3, 13, 38, 0.7)' },
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: LOGO.width / 2, overflow: 'hidden' },
  logo: { ...LOGO, backgroundColor: colors.tds_global_color_white },
  title: {
    ...fonts.style.tds_ui_font_heading_h3_bold,
    flex: 1,
    lineHeight: 30,
    color: colors.tds_global_color_white,
  },
  button: { ...BUTTON, backgroundColor: colors.tds_global_color_black_50 },
  glyph: { width: 18, height: 16 },
});
