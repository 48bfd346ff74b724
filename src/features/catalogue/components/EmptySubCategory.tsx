import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { Button } from '@/design/components/Button';
import { Notice } from '@/design/molecules/Notice';
import { colors } from '@/design/tokens/colors';
import { SearchListHeader } from '@/features/search/components/SearchListHeader';
import { getCategoryNameSelector } from '@/features/search/selectors';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';

const onPressSearchInAllCategories = () => navigate(Routes.CategoryList);

/**
 * The message for a category without products. `paddingTopValue` is the height of the filter bar, which covers the top of the
 * screen.
 */
export function EmptySubCategory({ paddingTopValue }: { paddingTopValue: number }) {
  const { t } = useTranslation();
  const name = useAppSelector(getCategoryNameSelector);
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingTop: paddingTopValue }]}>
      <SearchListHeader isCategoryRevampStyle listLength={0} title={name} catgoryName={name} />
      <Notice
        testID="empty_sub_category"
        image="searchResults"
        title={t('search.label.emptySubCategory')}
        text={t('search.message.emptySubCategory')}
      >
        <Button title={t('search.button.emptySubCategory')} onPress={onPressSearchInAllCategories} />
      </Notice>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.tds_global_color_grey_10 },
  content: { flexGrow: 1 },
});
