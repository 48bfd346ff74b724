import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { Rows } from '@/design/lists/Rows';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { VerticalItem } from '../../components/items/VerticalItem';
import { SIDE_LIST_WIDTH } from '../../metrics';

type Props = {
  categoriesList: readonly CategoriesContract[];
  /** The id of the selected category, not its index. */
  selectedCategoryIndex?: string;
  /** Called only for categories that have children. */
  onPressCategoryItem: (category: CategoriesContract, index: number) => void;
  onScrollStart: () => void;
};

/**
 * The list of top-level categories at the left of the screen. It scrolls so that the selected entry is the second from the top.
 */
export function TopLevelCategoryCarousel({ categoriesList, selectedCategoryIndex, ...on }: Props) {
  const list = useRef<ScrollView>(null);
  const tops = useRef<number[]>([]);
  const position = categoriesList.findIndex(({ categoryId }) => categoryId === selectedCategoryIndex);

  const show = (index: number) => list.current?.scrollTo({ y: tops.current[index - 1] ?? 0 });
  const showSelected = useEffectEvent(show);
  useEffect(() => {
    if (position >= 0) showSelected(position);
  }, [position]);

  function noteTop(index: number, top: number) {
    tops.current[index] = top;
    if (index === position - 1) show(position);
  }

  return (
    <View style={styles.column}>
      <ScrollView
        ref={list}
        bounces={false}
        showsVerticalScrollIndicator={false}
        onScrollBeginDrag={() => on.onScrollStart()}
      >
        <Rows of={categoriesList} keyOf={(item) => item.categoryId}>
          {(item, index) => (
            <View onLayout={({ nativeEvent }) => noteTop(index, nativeEvent.layout.y)}>
              <VerticalItem
                item={item}
                index={index}
                isSelected={index === position}
                onPress={() => item.children?.length && on.onPressCategoryItem(item, index)}
              />
            </View>
          )}
        </Rows>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    width: SIDE_LIST_WIDTH,
    paddingTop: spaces.tds_global_space_2,
    // Leaves space for the menu button in the corner.
    paddingBottom: spaces.tds_global_space_40,
    borderRightWidth: 1,
    borderRightColor: colors.tds_global_color_grey_10,
  },
});
