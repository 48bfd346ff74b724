import { use } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { SHOPPING_ENABLE_FULL_HEIGHT_TAB_VIEW } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import type { RootState } from '@/core/storeHooks';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { SEARCH_INPUT_BOX_PADDING_TOP } from '@/features/home/headerDimensions';
import { FlexiHeaderIcon } from '@/features/product/components/FlexiHeaderIcon';
import { setEventDataAction } from '@/features/search/actions';
import { SearchHeader } from '@/features/search/components/SearchHeader';
import { SEARCH_PERFORM_SOURCE_EVENT } from '@/features/search/constants';
import { trackSearchStart } from '@/features/search/events';
import { getCategoryNameSelector, getCollectionNameSelector } from '@/features/search/selectors';
import { popScreen } from '@/navigation/popScreen';
import { Routes } from '@/navigation/routes';
import { SubCategoryTabsLayoutScreenScrollContext } from '@/navigation/scrollContexts';
import type { AppNavigation } from '@/navigation/types';
import { TriggerTypeValue } from '@/tracking/events';
import {
  collapseOf,
  useCategoryTopTabBarAnimatedStyles,
} from '../../hooks/useCategoryTopTabBarAnimatedStyles';
import { useTabsLayoutHeaderImageDimensions } from '../../hooks/useTabsLayoutHeaderImageDimensions';

const { tds_global_color_white: WHITE, tds_global_color_white_0: CLEAR } = colors;

function useOpenSearch(navigation: AppNavigation) {
  const { dispatch, getState } = useStore<RootState>();
  return () => {
    trackSearchStart(Routes.SubCategoryList, TriggerTypeValue.SearchBar);
    const state = getState();
    const categoryName = getCategoryNameSelector(state);
    const collectionName = getCollectionNameSelector(state)?.[0];
    if (!categoryName && !collectionName)
      return navigation.navigate(Routes.SearchPage, { previousRoute: Routes.SubCategoryList });
    dispatch(setEventDataAction({ sourceEvent: SEARCH_PERFORM_SOURCE_EVENT.CATEGORY_SEARCH }));
    navigation.navigate(Routes.SearchPage, { categoryName, ...(collectionName && { collectionName }) });
  };
}

/** The header of a sub-category with tabs. The header turns white while the picture above the tabs scrolls away. */
export function SubCategoryTabsLayoutHeader({ navigation }: { navigation: AppNavigation }) {
  const { t } = useTranslation();
  const { scrollY, hasHeaderImage, headerBackgroundColor } =
    use(SubCategoryTabsLayoutScreenScrollContext) ?? {};
  const { maxScrollYOffset: max, headerHeight } = useTabsLayoutHeaderImageDimensions(hasHeaderImage);
  const icon = useCategoryTopTabBarAnimatedStyles(max, scrollY);
  const isFullHeight = useFeatureToggle(SHOPPING_ENABLE_FULL_HEIGHT_TAB_VIEW);
  const { top } = useSafeAreaInsets();
  const openSearch = useOpenSearch(navigation);
  const pop = () => popScreen(navigation);

  const base = isFullHeight ? CLEAR : headerBackgroundColor || WHITE;
  const background = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(collapseOf(max, scrollY?.get()), [0, 1], [base, WHITE]),
  }));

  const roundBack = (
    <FlexiHeaderIcon
      accessibilityId="back_button"
      label={t('global.back')}
      imgSource={imageAssets.chevronLeftIcon}
      iconBackgroundStyle={icon.headerIconBackgroundStyle}
      iconTintStyle={icon.headerIconTintStyle}
      onPressBtn={pop}
    />
  );
  return (
    <Animated.View
      testID="sub_category_header"
      style={[{ height: headerHeight, paddingTop: top }, background]}
    >
      <View style={styles.row}>
        <SearchHeader
          onPressBackBtn={pop}
          onPressSearchBtn={openSearch}
          customizeBackBtn={isFullHeight ? roundBack : undefined}
        />
      </View>
    </Animated.View>
  );
}

// Moves the search header down by 4 to centre it, because its padding is 4 at the top and 12 at the bottom.
const styles = StyleSheet.create({ row: { top: SEARCH_INPUT_BOX_PADDING_TOP } });
