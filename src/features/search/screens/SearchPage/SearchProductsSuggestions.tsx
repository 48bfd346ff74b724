import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { PRODUCT_LIST_PAGE_LOADER } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ProductsList } from '@/features/product/components/ProductsList';
import { ProductListNextPageLoader } from '@/features/product/components/ProductsList/loaders';
import type { ProductPress } from '@/features/product/components/ProductsList/types';
import { PRODUCT_PAGE_SIZE_SUGGESTIONS } from '@/features/product/constants';
import { ProductListLayout } from '@/features/product/types';
import { ChevronRightSmIcon } from '@/icons';
import { useLanguage } from '@/localisation/locale';
import { Routes } from '@/navigation/routes';
import { addToSearchHistoryAction } from '../../actions';
import { dispatchAll, refineNextSuggestions } from '../../connectors';
import { PAGE_NAME, SEARCH_PERFORM_SOURCE_EVENT } from '../../constants';
import { getProductSearchResultFromTypesense } from '../../hits';
import { getPaginationLoaderSelector } from '../../selectors';
import type { SearchResponse } from '../../types';

const ANALYTIC = {
  currentPage: PAGE_NAME.AUTOCOMPLETE_PAGE,
  currentId: '',
  prevLastPage: Routes.Search,
  sourceEvent: SEARCH_PERFORM_SOURCE_EVENT.PRODUCT_SUGGESTION,
};

type Props = {
  result: SearchResponse;
  searchValue: string;
  onProductPress: (press: ProductPress) => void;
  onPressSeeAll: () => void;
};

/** The products that match the typed text. */
export function SearchProductsSuggestions({
  result: { hits, found, hasEnded },
  searchValue,
  onProductPress,
  onPressSeeAll,
}: Props) {
  const isFocused = useIsFocused();
  const isPaged = useFeatureToggle(PRODUCT_LIST_PAGE_LOADER);
  const nextPage = useAppSelector(getPaginationLoaderSelector);
  const products = getProductSearchResultFromTypesense(
    isPaged ? hits : hits.slice(0, PRODUCT_PAGE_SIZE_SUGGESTIONS),
    useLanguage(),
  );
  if (products.length === 0) return null;
  return (
    <>
      <SearchStats nbHits={found} onPressSeeAll={onPressSeeAll} />
      <ProductsList
        layout={ProductListLayout.SEARCH}
        products={products}
        analytic={ANALYTIC}
        nextPage={nextPage}
        footerComponent={
          isPaged && !nextPage && !hasEnded && <ProductListNextPageLoader loaderStyle={styles.loader} />
        }
        contentContainerStyle={styles.list}
        addQueryToSearchHistory={() => dispatchAll(addToSearchHistoryAction(searchValue))}
        onEndReached={isPaged && isFocused ? refineNextSuggestions : undefined}
        onProductPress={onProductPress}
      />
    </>
  );
}

function SearchStats({ nbHits, onPressSeeAll }: { nbHits: number; onPressSeeAll: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={[styles.stats, sharedStyles.divider]}>
      <Text style={styles.title}>
        {t('global.products')}
        <Text style={styles.count}>{` (${nbHits})`}</Text>
      </Text>
      <Pressable role="button" hitSlop={12} style={styles.link} onPress={onPressSeeAll}>
        <Text style={fonts.style.tds_ui_font_footnote_semi}>{t('global.seeAll')}</Text>
        <ChevronRightSmIcon color={colors.tds_global_color_black} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  stats: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: spaces.tds_global_space_18,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_8,
  },
  title: { ...fonts.style.tds_ui_font_body_semi, flex: 1, textTransform: 'capitalize' },
  count: { ...fonts.style.tds_ui_font_body_regular, color: colors.tds_global_color_grey_40 },
  link: { flexDirection: 'row', alignItems: 'center' },
  list: { flexGrow: 1, backgroundColor: colors.tds_global_color_white },
  loader: { width: spaces.tds_global_space_48, height: spaces.tds_global_space_48 },
});
