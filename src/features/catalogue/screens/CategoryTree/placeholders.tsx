import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { spaces } from '@/design/tokens/spaces';
import * as metrics from '../../metrics';
import { itemStyles, SectionFrame, SectionSeparator, TreeFrame } from './layout';

const MENU_IMAGE = metrics.CATEGORY_TREE_VERTICAL_MENU_ITEM_IMAGE_SIZE;
const MENU_TITLE = metrics.CATEGORY_TREE_VERTICAL_MENU_WIDTH - 2 * spaces.tds_global_space_8;
const BRAND_IMAGE = metrics.CATEGORY_TREE_BRAND_ITEM_WIDTH;

const times = (length: number, draw: (index: number) => ReactNode) =>
  Array.from({ length }, (_, index) => draw(index));

const Bone = (box: ViewStyle) => <CommonSkeletonPlaceholder layout={[{ key: 'skeleton', ...box }]} />;

export const CategoryTreeVerticalMenuItemImagePlaceholder = () => (
  <Bone width={MENU_IMAGE} height={MENU_IMAGE} borderRadius={MENU_IMAGE / 2.5} />
);

export const CategoryTreeBrandImagePlaceholder = () => (
  <Bone width={BRAND_IMAGE} height={BRAND_IMAGE} borderRadius={BRAND_IMAGE / 2} />
);

const CategoryTreeVerticalMenuItemTitlePlaceholder = () => <Bone width={MENU_TITLE} height={16} />;
const CategoryTreeBrandTitlePlaceholder = () => <Bone width={BRAND_IMAGE} height={16} />;
const CategoryTreeTitlePlaceholder = () => <Bone width="75%" height={28} />;

export const CategoryTreeVerticalMenuItemPlaceholder = () => (
  <View style={itemStyles.menuRow}>
    <CategoryTreeVerticalMenuItemImagePlaceholder />
    <CategoryTreeVerticalMenuItemTitlePlaceholder />
  </View>
);

export const CategoryTreeBrandItemPlaceholder = () => (
  <View style={itemStyles.brand}>
    <CategoryTreeBrandImagePlaceholder />
    <CategoryTreeBrandTitlePlaceholder />
  </View>
);

export const CategoryTreeVerticalMenuPlaceholder = () => (
  <View style={styles.belowButton}>
    {times(10, (row) => (
      <CategoryTreeVerticalMenuItemPlaceholder key={row} />
    ))}
  </View>
);

export const CategoryTreeCategorySectionPlaceholder = () => (
  <SectionFrame
    title={<CategoryTreeTitlePlaceholder />}
    cells={times(6, (brand) => <CategoryTreeBrandItemPlaceholder key={brand} />)}
  />
);

export const CategoryTreeBrandsByCategoryListPlaceholder = () =>
  times(4, (section) => (
    <Fragment key={section}>
      {section > 0 && <SectionSeparator />}
      <CategoryTreeCategorySectionPlaceholder />
    </Fragment>
  ));

export const CategoryTreePlaceholder = () => (
  <TreeFrame testID="category_tree_placeholder" menu={<CategoryTreeVerticalMenuPlaceholder />}>
    <CategoryTreeBrandsByCategoryListPlaceholder />
  </TreeFrame>
);

const styles = StyleSheet.create({ belowButton: { marginTop: metrics.CATEGORY_TREE_GO_BACK_BUTTON_HEIGHT } });
