import { View } from 'react-native';
import { optionalAccessibility } from '@/design/accessibility';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';

const CORNER = 5;
const COUNTER = { key: 'counter', width: 50, height: 4, marginTop: 10, alignSelf: 'center' } as const;

type Props = { width: number; height: number; accessibilityId?: string };

export const BannerPlaceholder = ({ width, height, accessibilityId }: Props) => (
  <View {...optionalAccessibility(accessibilityId)} style={{ width }}>
    <CommonSkeletonPlaceholder layout={[{ key: 'banner', width, height, borderRadius: CORNER }, COUNTER]} />
  </View>
);
