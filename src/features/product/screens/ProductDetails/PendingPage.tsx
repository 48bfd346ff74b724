import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PRODUCT_DETAIL_SKELETON_LOADER_FlAG } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { Loader } from '@/design/components/Loader';
import type { SkeletonLayoutItem } from '@/design/molecules/CommonSkeletonPlaceholder';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { LoadFailure } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { useHeaderScroll } from '../../hooks/useFlexiHeaderAnimation';
import { usePagePaddingTop } from './hooks/layoutHooks';
import { PdpHeader } from './PdpHeader';

type Props = { hasFailed: boolean; onRetry: () => void };

/** The product page while the product is loading, or after loading has failed. */
export function PendingPage({ hasFailed, onRetry }: Props) {
  const hasSkeleton = useFeatureToggle(PRODUCT_DETAIL_SKELETON_LOADER_FlAG);
  const paddingTop = usePagePaddingTop();
  const { scrollY } = useHeaderScroll();
  const loading = hasSkeleton ? <ProductDetailsPageSkeleton picture={<Loader />} /> : <Loader />;
  return (
    <View style={[sharedStyles.flex1, { paddingTop }]}>
      <View style={sharedStyles.flex1}>{hasFailed ? <LoadFailure onRetry={onRetry} /> : loading}</View>
      <PdpHeader scrollY={scrollY} />
    </View>
  );
}

const line = (width: ViewStyle['width'], height: number, marginBottom = 0) => ({
  key: 'line',
  width,
  height,
  marginBottom,
});

const BLOCKS: SkeletonLayoutItem[] = [
  { key: 'title', paddingBottom: 56, ...sharedStyles.divider, children: [line(140, 16, 12), line(140, 16)] },
  {
    key: 'price',
    paddingTop: 48,
    paddingBottom: 24,
    ...sharedStyles.divider,
    children: [line(155, 32, 12), line('100%', 48)],
  },
  { key: 'text', paddingTop: 70, children: [140, 260, 80, 260].map((width) => line(width, 16, 16)) },
];

export const ProductDetailsPageSkeleton = ({ picture }: { picture?: ReactNode }) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.skeleton}>
    <View style={styles.picture}>{picture}</View>
    <CommonSkeletonPlaceholder layout={BLOCKS} />
  </ScrollView>
);

const styles = StyleSheet.create({
  skeleton: { marginHorizontal: spaces.tds_global_space_16 },
  picture: { height: 64, marginTop: 90, marginBottom: 148 },
});
