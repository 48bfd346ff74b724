import { StyleSheet, View } from 'react-native';
import { Text } from '../atoms/Text';
import { inLanguage, type Story } from '../story';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';
import { CommonSkeletonPlaceholder } from './CommonSkeletonPlaceholder';
import { HorizontalScrollList } from './HorizontalScrollList';
import { SimpleTable } from './SimpleTable';

const TILE = { width: 100, height: 56, borderRadius: radius.tds_global_radius_8 };

const Tiles = ({
  count,
  ...list
}: {
  count: number;
  loading?: boolean;
  isFixedSpaceBetweenItems?: boolean;
}) => (
  <View style={{ marginHorizontal: -spaces.tds_global_space_16 }}>
    <HorizontalScrollList
      {...list}
      data={Array.from({ length: count }, (_, index) => `${inLanguage('Aisle', 'หมวด')} ${index + 1}`)}
      renderItem={(name) => (
        <View style={[TILE, styles.tile]}>
          <Text style={fonts.style.tds_ui_font_footnote_semi}>{name}</Text>
        </View>
      )}
      itemSkeleton={<CommonSkeletonPlaceholder layout={[{ key: 'tile', ...TILE }]} />}
      itemWidth={TILE.width}
      itemHeight={TILE.height}
      itemsSpacingHorizontal={8}
      itemsSpacingVertical={8}
      horizontalSpace={16}
    />
  </View>
);

const cell = (text: string) => <Text style={fonts.style.tds_ui_font_body_regular}>{text}</Text>;

export const stories: Story[] = [
  {
    name: 'skeleton',
    render: () => (
      <CommonSkeletonPlaceholder
        containerStyle={styles.row}
        layout={[
          { key: 'picture', width: 80, height: 80, borderRadius: radius.tds_global_radius_8 },
          {
            key: 'texts',
            flex: 1,
            gap: spaces.tds_global_space_8,
            children: [
              { key: 'line', height: 20 },
              { key: 'line', height: 20, width: '60%' },
            ],
          },
        ]}
      />
    ),
  },
  {
    name: 'table',
    render: () => (
      <SimpleTable
        data={[
          [cell(inLanguage('1 - 5 units', '1 - 5 ชิ้น')), cell('฿ 189.00')],
          [cell(inLanguage('6 units or more', '6 ชิ้นขึ้นไป')), cell('฿ 175.00')],
        ]}
      />
    ),
  },
  { name: 'list that scrolls', render: () => <Tiles count={9} /> },
  { name: 'list with a fixed gap', render: () => <Tiles count={9} isFixedSpaceBetweenItems /> },
  { name: 'list that fits', render: () => <Tiles count={6} /> },
  { name: 'list loading', render: () => <Tiles count={9} loading /> },
];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.tds_global_space_12 },
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.tds_global_color_red_10 },
});
