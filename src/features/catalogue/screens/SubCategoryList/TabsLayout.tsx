import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { TopTab, TopTabs } from '@/design/topTabs/TopTabs';
import { SearchContainerVC } from '@/features/search/screens/SearchResults';
import { SubCategoryTabsLayoutScreenScrollContext } from '@/navigation/scrollContexts';
import { useTabsLayoutHeaderImageDimensions } from '../../hooks/useTabsLayoutHeaderImageDimensions';
import { SubCategoryTabsLayoutContext } from '../../SubCategoryTabsLayoutContext';
import { CategoryTopTabBar } from './CategoryTopTabBar';
import type { SubCategoryPress } from './useSubCategoryPress';

const TAB_OPTIONS = { lazy: true, swipeEnabled: false, animationEnabled: false };

export function TabsLayout({ category, press }: { category: CategoriesContract; press: SubCategoryPress }) {
  const hasHeaderImage = use(SubCategoryTabsLayoutScreenScrollContext)?.hasHeaderImage;
  const { maxScrollYOffset } = useTabsLayoutHeaderImageDimensions(hasHeaderImage);
  const subcategories = category.children.filter(({ title }) => title);

  return (
    <SubCategoryTabsLayoutContext value>
      <View style={styles.frame}>
        {/* The negative margin moves the picture out of view, as after a full scroll. Before the customer scrolls, the tab
            bar and the products are moved down by the same distance, so that the picture is visible. */}
        <View style={[styles.frame, { marginTop: -maxScrollYOffset }]}>
          <TopTabs
            backBehavior="none"
            screenOptions={TAB_OPTIONS}
            tabBar={({ state, navigation }) => (
              <CategoryTopTabBar
                state={state}
                navigation={navigation}
                subcategories={subcategories}
                press={press}
              />
            )}
          >
            {subcategories.map((child, position) => (
              <TopTab
                key={child.categoryId}
                name={child.categoryId}
                options={{ title: child.title }}
                initialParams={press.resultParams(child, position)}
                component={SearchContainerVC}
              />
            ))}
          </TopTabs>
        </View>
      </View>
    </SubCategoryTabsLayoutContext>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
