import { StyleSheet, View } from 'react-native';
import { SHOPPING_PDP_REVAMP_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { CarouselCounter } from '../../atoms/CarouselCounter';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { spaces } from '../../tokens/spaces';

type Props = { index: number; count: number; inGallery?: boolean };

export function PageIndicator({ index, count, inGallery }: Props) {
  const isRevamped = useFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED);
  if (isRevamped && count > 1)
    return <CarouselCounter dark currentIndex={index} total={count} style={styles.counter} />;

  return (
    <View style={[styles.dots, isRevamped && inGallery && styles.atEnd]}>
      {[...Array(count).keys()].map((page) => (
        <View
          key={page}
          testID={page === index ? `current_dot_${page + 1}` : undefined}
          style={[styles.dot, page === index && styles.current]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  counter: { top: 'auto', bottom: spaces.tds_global_space_16, right: spaces.tds_global_space_16 },
  dots: { flexDirection: 'row', paddingTop: spaces.tds_global_space_16 },
  atEnd: { alignSelf: 'flex-end', marginRight: spaces.tds_global_space_16 },
  dot: {
    width: 6,
    height: 3,
    marginHorizontal: spaces.tds_global_space_2,
    borderRadius: radius.tds_global_radius_6,
    backgroundColor: colors.tds_global_color_grey_30,
  },
  current: { width: 20, backgroundColor: colors.tds_global_color_red },
});
