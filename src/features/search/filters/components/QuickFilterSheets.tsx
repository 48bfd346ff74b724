import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { useLanguage } from '@/localisation/locale';
import { FILTER_ATTRIBUTES, type SortBy } from '../../constants';
import { getFacetsSelector, getFiltersSelector, getSortBySelector } from '../../selectors';
import type { AppliedFilter } from '../../types';
import { valuesOf } from '../appliedFilters';
import {
  facetOf,
  getBrandMode,
  getQuickFilterChannelsDisplayBy,
  getSortOptionsV2,
  isPriceSort,
} from '../options';
import { updateDisplayByFilter } from '../storeRules';
import { SearchFilter } from './SearchFilter';
import { FilterSelectionListV2 } from './selectionLists';
import { FullSheet, SearchSort, SheetPage, useChosenInSheet } from './sheetParts';

const { FILTER_AND_SORT, IS_IN_STORE, QUICK_FILTER_PRICE } = FILTER_ATTRIBUTES;

type Props = {
  /** The `attributeId` of the chip whose sheet is open. */
  openSheet?: string;
  onDismissSheet: () => void;
  onApplyFilterClick?: () => void;
  didSelectPriceFilterItem: (sortBy: SortBy) => void;
  applyFromQuickFilter: (filters: AppliedFilter[]) => void;
  onResetFilter: () => void;
};

/**
 * The sheets that the filter chips open. Render the sheets outside the list, because a skeleton replaces the list's content
 * during loading.
 */
export function QuickFilterSheets(props: Props) {
  const { openSheet, onDismissSheet } = props;
  const { t } = useTranslation();
  const brand = getBrandMode(useLanguage());
  const selectedPriceFilter = useAppSelector(getSortBySelector);
  const [ticked, setTicked] = useChosenInSheet<AppliedFilter[]>(!!openSheet);
  return (
    <>
      <BottomSheet
        visible={openSheet === QUICK_FILTER_PRICE}
        onDismiss={onDismissSheet}
        contentStyle={styles.priceSheet}
      >
        <Text role="heading" style={styles.title}>
          {t('search.label.sort')}
        </Text>
        <SearchSort
          options={getSortOptionsV2().filter(({ value }) => isPriceSort(value))}
          selected={selectedPriceFilter}
          onPressSortOption={props.didSelectPriceFilterItem}
        />
      </BottomSheet>
      {[brand, IS_IN_STORE].map((attributeId) => (
        <FullSheet key={attributeId} visible={openSheet === attributeId} onDismiss={onDismissSheet}>
          <QuickFilterSelectionList {...props} {...{ attributeId, ticked, setTicked }} />
        </FullSheet>
      ))}
      <SearchFilter
        filterSheetVisible={openSheet === FILTER_AND_SORT}
        setFilterSheetVisible={(isVisible) => !isVisible && onDismissSheet()}
        onApplyFilterClick={props.onApplyFilterClick}
      />
    </>
  );
}

function QuickFilterSelectionList({
  attributeId,
  onDismissSheet,
  onResetFilter,
  applyFromQuickFilter,
  ticked,
  setTicked,
}: Props & {
  attributeId: string;
  ticked?: AppliedFilter[];
  setTicked: (filters: AppliedFilter[]) => void;
}) {
  const { t } = useTranslation();
  const isDisplayBy = attributeId === IS_IN_STORE;
  const applied = useAppSelector(getFiltersSelector);
  const facets = useAppSelector(getFacetsSelector);
  const localBrandFilters = ticked ?? (isDisplayBy ? updateDisplayByFilter(applied) : applied);
  return (
    <SheetPage
      title={t(isDisplayBy ? 'search.label.displayBy' : 'search.label.brand')}
      onBack={onDismissSheet}
      showReset={!isDisplayBy && valuesOf(localBrandFilters, attributeId).length > 0}
      onReset={onResetFilter}
      buttonTitle={t('global.apply')}
      onPressButton={() => applyFromQuickFilter(localBrandFilters)}
    >
      <FilterSelectionListV2
        attributeId={attributeId}
        multipleSelection={!isDisplayBy}
        facet={facetOf(isDisplayBy ? getQuickFilterChannelsDisplayBy() : facets, attributeId)}
        filters={localBrandFilters}
        setLocalFilters={setTicked}
      />
    </SheetPage>
  );
}

const styles = StyleSheet.create({
  priceSheet: { paddingHorizontal: 0, paddingTop: spaces.tds_global_space_8 },
  title: { ...fonts.style.tds_ui_font_heading_h3_semi, lineHeight: 30, textAlign: 'center' },
});
