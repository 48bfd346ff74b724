import { useState } from 'react';
import type { AppNavigation } from '@/navigation/types';
import { CategoryTreeGoBackButton } from './atoms';
import { CategoryTreeBrandsByCategoryList } from './CategoryTreeBrandsByCategoryList';
import { CategoryTreeVerticalMenu } from './CategoryTreeVerticalMenu';
import type { TreeListProps } from './hooks';
import { TreeFrame } from './layout';

type Props = Pick<TreeListProps, 'data' | 'pageHandle'> & { navigation: Pick<AppNavigation, 'goBack'> };

/**
 * All brands, grouped by category. A page made by editors (flexi page) can show this tree instead of its header and sections.
 */
export function CategoryTree({ data, navigation, pageHandle }: Props) {
  const [activeItemIndex, setActiveItemIndex] = useState(0);
  const lists = { data, pageHandle, activeItemIndex, setActiveItemIndex };
  return (
    <TreeFrame
      testID="category_tree"
      menu={
        <>
          <CategoryTreeGoBackButton onPress={() => navigation.goBack()} />
          <CategoryTreeVerticalMenu {...lists} />
        </>
      }
    >
      <CategoryTreeBrandsByCategoryList {...lists} />
    </TreeFrame>
  );
}
