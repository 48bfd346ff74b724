import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { LOYALTY_REWARDS_OPTIMISE_IMG_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { useFailure } from '@/design/images/useFailure';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { track } from '../hooks/contentAnalytics';
import { getSingleBannerOnPressFromTarget } from '../pressRouting';
import type { Navigate } from '../targetActions';
import type { BannerTarget } from '../targets';
import { FittedImage } from './FittedImage';

const WIDTH = SCREEN_WIDTH - spaces.tds_global_space_32;
const HEIGHT = spaces.tds_global_space_120;
const SKELETON = [{ key: 'banner', width: WIDTH, height: HEIGHT, borderRadius: radius.tds_global_radius_8 }];

export const SINGLE_BANNER = { width: WIDTH, height: HEIGHT };

type Banner = { title?: string; imageUrl: string; target?: BannerTarget | null };

type Props = {
  title?: string;
  singleBanner: Banner;
  navigation: Navigate;
  loading?: boolean;
  positionOnPage?: number;
  currentScreen?: string;
  style?: StyleProp<ViewStyle>;
};

/** Renders a banner. If the picture is missing or fails to load, renders nothing, so that no empty strip remains. */
export function SingleBannerItem({ title, singleBanner, navigation, loading, style, ...place }: Props) {
  const { imageUrl } = singleBanner;
  const [hasFailed, fail] = useFailure(imageUrl);
  const trackRewards = () =>
    track(AnalyticsEvents.CampaignAndEngagement.REWARDS_CENTER_START, {
      sourceEvent: AnalyticsEvents.Common.SINGLE_BANNER_ENTRY,
      pageName: place.currentScreen,
      positionOnPage: place.positionOnPage,
    });

  if (!loading && (!imageUrl || hasFailed)) return null;
  return (
    <View style={[styles.section, style]}>
      {!!title && (
        <Text role="heading" style={fonts.style.tds_ui_font_body_semi}>
          {title}
        </Text>
      )}
      <Pressable
        role="link"
        testID="single_banner"
        aria-label={title || singleBanner.title}
        style={styles.area}
        onPress={() => getSingleBannerOnPressFromTarget(singleBanner.target, navigation, trackRewards)?.()}
      >
        {loading ? (
          <CommonSkeletonPlaceholder layout={SKELETON} />
        ) : (
          <Picture uri={imageUrl} onError={fail} />
        )}
      </Pressable>
    </View>
  );
}

function Picture({ uri, onError }: { uri: string; onError: () => void }) {
  const hasFixedBox = useFeatureToggle(LOYALTY_REWARDS_OPTIMISE_IMG_ENABLED);
  if (!hasFixedBox)
    return (
      <FittedImage
        uri={uri}
        width={WIDTH}
        expectedHeight={HEIGHT}
        asked={{ width: WIDTH }}
        onError={onError}
        style={styles.picture}
      />
    );
  return (
    <ResizedImage
      source={{ uri }}
      alt=""
      height={HEIGHT}
      hasBone
      resizeMode="contain"
      onError={onError}
      style={[styles.picture, styles.fixedBox]}
    />
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: spaces.tds_global_space_16, marginVertical: spaces.tds_global_space_20 },
  area: { marginTop: spaces.tds_global_space_16, alignItems: 'center' },
  picture: { borderRadius: radius.tds_global_radius_8 },
  fixedBox: { width: '100%', height: HEIGHT },
});
