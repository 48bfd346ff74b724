import { StyleSheet } from 'react-native';
import type { BrandBannerContract } from '@/clients/library/pageStructure/contracts';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { radius } from '@/design/tokens/radius';
import { ANIMATED_TOP_BANNER_DIMENSIONS as SIZE } from './dimensions';

type Props = { bannerData?: BrandBannerContract | null; showOnTabLayout?: boolean };

/** The brand's picture, behind the page's floating header. */
export function BrandBanner({ bannerData, showOnTabLayout }: Props) {
  return (
    <ResizedImage
      {...SIZE}
      source={{ uri: bannerData?.appImageUrl ?? undefined }}
      alt={bannerData?.name ?? ''}
      resizeMode="contain"
      style={[SIZE, !showOnTabLayout && styles.rounded]}
    />
  );
}

const styles = StyleSheet.create({
  rounded: {
    borderBottomLeftRadius: radius.tds_global_radius_8,
    borderBottomRightRadius: radius.tds_global_radius_8,
  },
});
