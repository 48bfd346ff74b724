import { useTranslation } from 'react-i18next';
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { SELLER_BANNER_NAVIGATION_FLAG } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fontSizeGlobal, fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { PRODUCT_PAGE_SIZE } from '@/features/product/constants';
import { MATCH_ALL, SEARCH_RESULT_HEADER_HEIGHT } from '../constants';
import { useSearchScreen } from '../hooks/useSearchScreen';
import { useShownSearch } from '../hooks/useShownSearch';

type SummaryProps = {
  count: number;
  countSuffix?: string;
  title?: string;
  place?: string;
  style: StyleProp<TextStyle>;
};

function Summary({ count, countSuffix = '', title, place, style }: SummaryProps) {
  const { t } = useTranslation();
  return (
    <Text numberOfLines={2} style={[styles.plain, style]}>
      <Text style={[styles.strong, style]}>{`${count}${countSuffix} `}</Text>
      {t(count > 1 ? 'search.label.resultsFor' : 'search.label.resultFor')}
      <Text style={[styles.strong, style]}>{` "${title}"`}</Text>
      {place ? ` ${t('search.label.in')} ${place}` : null}
    </Text>
  );
}

type ListProps = {
  listLength: number;
  title?: string;
  catgoryName?: string;
  isCategoryRevampStyle?: boolean;
};

/** Shows the number of products above the list of a category or seller. */
export function SearchListHeader({ listLength, title = '', catgoryName, isCategoryRevampStyle }: ListProps) {
  return (
    <View style={isCategoryRevampStyle ? styles.categoryLine : styles.line}>
      <Summary
        count={listLength}
        countSuffix={listLength > 0 && listLength % PRODUCT_PAGE_SIZE === 0 ? '+' : ''}
        title={title}
        place={catgoryName === title ? undefined : catgoryName}
        style={styles.medium}
      />
    </View>
  );
}

type ResultProps = {
  searchCount: number;
  title?: string;
  catgoryName?: string;
  sellerName?: string;
};

/** Shows the number of results above the list, with the search text and the category or seller. */
export function SearchResultHeaderV2({ searchCount, title, catgoryName, sellerName }: ResultProps) {
  const { displayCollectionName } = useSearchScreen().params;
  const { result, searchValue, isGlobalSearch, isSearchInSeller, isMultiListSearch } = useShownSearch();
  const isInSeller = useFeatureToggle(SELLER_BANNER_NAVIGATION_FLAG) && isSearchInSeller;

  function shownTitle() {
    if (isMultiListSearch && isGlobalSearch) return title;
    if (!searchValue) return sellerName || displayCollectionName || catgoryName;
    return (result?.request_params?.q === MATCH_ALL && sellerName) || title;
  }

  return (
    <View {...accessibility('result_summary_message')} style={styles.band}>
      <Summary
        count={searchCount}
        title={shownTitle() || MATCH_ALL}
        place={searchValue && !isGlobalSearch ? (isInSeller && sellerName) || catgoryName : undefined}
        style={styles.small}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  plain: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
  strong: { ...fonts.style.tds_ui_font_medium_semi, color: colors.tds_global_color_black },
  medium: { lineHeight: 21 },
  small: { fontSize: fontSizeGlobal.tds_global_font_size_13 },
  line: {
    padding: spaces.tds_global_space_16,
    borderBottomWidth: 1,
    borderBottomColor: colors.tds_global_color_grey_10,
    backgroundColor: colors.tds_global_color_white,
  },
  categoryLine: {
    paddingHorizontal: spaces.tds_global_space_16,
    paddingTop: spaces.tds_global_space_8,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  band: {
    minHeight: SEARCH_RESULT_HEADER_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_4,
    backgroundColor: colors.tds_global_color_grey_10,
  },
});
