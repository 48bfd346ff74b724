import { useNavigationState, useRoute } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { Loader } from '@/design/components/Loader';
import { TopTab, TopTabs } from '@/design/topTabs/TopTabs';
import { SearchContainerVC } from '@/features/search/screens/SearchResults';
import { Routes } from '@/navigation/routes';
import { SubCategoryTabsLayoutScreenScrollContext } from '@/navigation/scrollContexts';
import { useTabsLayoutHeaderImageDimensions } from '../../hooks/useTabsLayoutHeaderImageDimensions';
import { SubCategoryTabsLayoutContext } from '../../SubCategoryTabsLayoutContext';
import { CategoryTopTabBar } from './CategoryTopTabBar';
import type { SubCategoryPress } from './useSubCategoryPress';

const TAB_OPTIONS = { lazy: true, swipeEnabled: false, animationEnabled: false };
const SEARCHING_SCREENS: readonly string[] = [Routes.SearchPage, Routes.Search, Routes.SubCategoryList];

/** A screen above this one uses the search slice, which the tab's list must not follow. */
function useIsSearchLent() {
  const { key } = useRoute();
  return useNavigationState(({ routes }) =>
    routes
      .slice(routes.findIndex((route) => route.key === key) + 1)
      .some(({ name }) => SEARCHING_SCREENS.includes(name)),
  );
}

export function TabsLayout({ category, press }: { category: CategoriesContract; press: SubCategoryPress }) {
  const hasHeaderImage = use(SubCategoryTabsLayoutScreenScrollContext)?.hasHeaderImage;
  const { maxScrollYOffset } = useTabsLayoutHeaderImageDimensions(hasHeaderImage);
  const isSearchLent = useIsSearchLent();
  const subcategories = category.children.filter(({ title }) => title);

  return (
    <SubCategoryTabsLayoutContext value>
      <View style={styles.frame}>
        {/* Laid out as collapsed. The bar is moved down, and the lists are padded, by what is left to collapse. */}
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
                initialParams={press.resultParams(child, position, true)}
              >
                {() => (isSearchLent ? <Loader /> : <SearchContainerVC />)}
              </TopTab>
            ))}
          </TopTabs>
        </View>
      </View>
    </SubCategoryTabsLayoutContext>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
