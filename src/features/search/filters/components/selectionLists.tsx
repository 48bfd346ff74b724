import { use } from 'react';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { NoteDraft } from '@/design/components/closeModals';
import { InputCheckbox } from '@/design/components/InputCheckbox';
import { Loader } from '@/design/components/Loader';
import { FlatList } from '@/design/lists/FlatList';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { INITIAL_NUMBER_TO_RENDER } from '@/features/product/constants';
import { isTextKey } from '@/localisation/translator';
import { setSubcategoryIndexesAction } from '../../actions';
import { currentSearch, dispatchAll } from '../../connectors';
import { FILTER_ATTRIBUTES, SHOW_ALL } from '../../constants';
import type { AppliedFilter, SearchFacet } from '../../types';
import { dehyphenateLabel, isAnySelected } from '../../utilities';
import { valuesOf, withValues } from '../appliedFilters';
import { type CategoryFilterItem, type Choice, transformRefinementsV2 } from '../refinements';

const {
  AVAILABILITY,
  BRANDS,
  BRAND_EN,
  COLLECTIONS,
  COLLECTIONS_IDS,
  HAS_PROMOTIONS,
  IS_IN_STORE,
  PRICE_RANGE,
} = FILTER_ATTRIBUTES;
const TRANSLATED: string[] = [AVAILABILITY, HAS_PROMOTIONS, IS_IN_STORE, PRICE_RANGE];

type ListProps = {
  attributeId: string;
  multipleSelection: boolean;
  /** The filters that the customer is editing. The search uses them only after the customer applies them. */
  filters: AppliedFilter[];
  setLocalFilters: (filters: AppliedFilter[]) => void;
};

type RowProps = {
  label: string;
  count?: number;
  isRadio?: boolean;
  isTicked: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

function ChoiceRow({ label, count, isRadio, isTicked, onPress, style }: RowProps) {
  const noteDraft = use(NoteDraft);
  return (
    <View testID="search_filter_list_item" style={style}>
      <InputCheckbox
        radio={isRadio}
        selected={isTicked}
        accessibilityIdForMultipleSelectCheckox={!isRadio}
        containerStyle={styles.row}
        onPress={() => {
          noteDraft?.();
          onPress();
        }}
        renderLabelComponent={() => (
          <>
            <Text
              {...accessibility(isRadio ? '' : 'filter_selection')}
              numberOfLines={1}
              style={styles.label}
            >
              {label}
            </Text>
            {count !== undefined && (
              <Text {...accessibility('count')} style={styles.count}>
                {count}
              </Text>
            )}
          </>
        )}
      />
    </View>
  );
}

/** The list of values that the customer can choose for one filter. */
export function FilterSelectionListV2({
  attributeId,
  multipleSelection,
  facet,
  filters,
  setLocalFilters,
}: ListProps & { facet?: SearchFacet }) {
  const { t } = useTranslation();
  const choices = transformRefinementsV2(attributeId, facet?.items, facet);
  // Uses the last entry, because `isInStore` can have two entries: the earlier filter, followed by the current choice.
  const chosen = filters.findLast(({ attribute }) => attribute === attributeId)?.values ?? [];
  const isTicked = (value: string) => (chosen.length > 0 ? chosen.includes(value) : value === SHOW_ALL);

  function choose(value: string) {
    const toggled = chosen.includes(value) ? chosen.filter((each) => each !== value) : [...chosen, value];
    setLocalFilters(withValues(filters, attributeId, multipleSelection ? toggled : [value]));
  }

  function labelOf({ label }: Choice) {
    if (TRANSLATED.includes(attributeId) && isTextKey(label)) return t(label);
    return attributeId === COLLECTIONS || attributeId === COLLECTIONS_IDS ? dehyphenateLabel(label) : label;
  }

  if (choices.length === 0) return <Loader />;
  return (
    <FlatList
      data={choices}
      extraData={chosen}
      initialNumToRender={INITIAL_NUMBER_TO_RENDER}
      keyExtractor={({ value }) => value}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <ChoiceRow
          label={labelOf(item)}
          count={attributeId === BRANDS || attributeId === BRAND_EN ? item.count : undefined}
          isRadio={!multipleSelection}
          isTicked={isTicked(item.value)}
          onPress={() => choose(item.value)}
        />
      )}
    />
  );
}

/**
 * Sub-categories in two levels. Ticking a parent also ticks all its children. A parent is shown as ticked if all its children
 * are ticked.
 */
export function CategoryFilterSelectionList({
  attributeId,
  multipleSelection,
  categoryFilters,
  filters,
  setLocalFilters,
}: ListProps & { categoryFilters: CategoryFilterItem[] }) {
  const chosen = valuesOf(filters, attributeId);
  const isRefinedFilter = ({ value, items = [] }: Choice & { items?: Choice[] }) =>
    chosen.includes(value) || (items.length > 0 && items.every((child) => chosen.includes(child.value)));

  function toggle(parent: CategoryFilterItem, index: number, child?: Choice) {
    const paths = (child ? [child] : [parent, ...parent.items]).map(({ value }) => value);
    const others = chosen.filter((path) => path !== parent.value && !paths.includes(path));
    const values = isRefinedFilter(child ?? parent) ? others : [...others, ...paths];
    const indexes = currentSearch().selectedSubcategoryIndexes;
    const holdsTick = isAnySelected(values, [parent, ...parent.items]);
    dispatchAll(
      setSubcategoryIndexesAction(
        holdsTick ? [...new Set([...indexes, index])] : indexes.filter((each) => each !== index),
      ),
    );
    setLocalFilters(withValues(filters, attributeId, values));
  }

  const row = (parent: CategoryFilterItem, index: number, child?: Choice) => {
    const item = child ?? parent;
    return (
      <ChoiceRow
        key={item.value}
        label={item.label}
        count={item.count}
        isRadio={!child && !multipleSelection}
        isTicked={isRefinedFilter(item)}
        style={[styles.category, child && styles.child, isRefinedFilter(item) && styles.ticked]}
        onPress={() => toggle(parent, index, child)}
      />
    );
  };

  if (categoryFilters.length === 0) return <Loader />;
  return (
    <FlatList
      data={categoryFilters}
      extraData={chosen}
      initialNumToRender={INITIAL_NUMBER_TO_RENDER}
      keyExtractor={({ value }) => value}
      contentContainerStyle={styles.list}
      renderItem={({ item, index }) => (
        <>
          {row(item, index)}
          {item.items.map((child) => row(item, index, child))}
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { padding: spaces.tds_global_space_8 },
  row: { minHeight: 44, alignItems: 'center', paddingHorizontal: spaces.tds_global_space_8 },
  label: { ...fonts.style.tds_ui_font_body_regular, flex: 1, marginLeft: spaces.tds_global_space_15 },
  count: {
    ...fonts.style.tds_ui_font_body_regular,
    color: colors.tds_global_color_grey_30,
    marginLeft: spaces.tds_global_space_8,
  },
  category: { marginBottom: spaces.tds_global_space_2, borderRadius: radius.tds_global_radius_8 },
  child: { marginLeft: spaces.tds_global_space_32 },
  ticked: { backgroundColor: colors.tds_global_color_grey_10 },
});
