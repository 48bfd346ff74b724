import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Loader } from '@/design/components/Loader';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { getGridGutters } from '../cards/cardStyles';
import { ProductCardZizSkeletonLoader } from '../cards/skeletons';

const HEADER_BARS = [
  { key: 'title', width: '96%', height: 48 },
  { key: 'count', width: '96%', height: 24, marginTop: spaces.tds_global_space_8 },
] as const;

export const ListHeaderLoader = () => (
  <View testID="products_list_header_loader_container" style={styles.header}>
    <CommonSkeletonPlaceholder layout={HEADER_BARS} />
  </View>
);

export const ProductListSkeletonLoader = ({ itemCount = 8 }: { itemCount?: number }) => (
  <View testID="products_list_loader_container" style={styles.grid}>
    {Array.from({ length: itemCount }, (_, index) => (
      <View
        key={index}
        testID={`products_list_item_loader_${index + 1}`}
        style={[styles.cell, getGridGutters(index)]}
      >
        <ProductCardZizSkeletonLoader />
      </View>
    ))}
  </View>
);

export const ProductListNextPageLoader = ({ loaderStyle }: { loaderStyle?: StyleProp<ViewStyle> }) => (
  <View testID="products_list_next_page_loader" style={styles.strip}>
    <Loader containerStyle={[styles.inFlow, loaderStyle]} />
  </View>
);

const white = colors.tds_global_color_white;
const styles = StyleSheet.create({
  header: { padding: spaces.tds_global_space_16, backgroundColor: white },
  grid: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: colors.tds_global_color_grey_10 },
  cell: { width: '50%' },
  strip: { height: 114, alignItems: 'center', justifyContent: 'center', backgroundColor: white },
  inFlow: { position: 'relative' },
});
