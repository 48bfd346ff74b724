import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { MIN_SEARCH_KEYWORD_LENGTH } from '@/configuration/constants/values';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { searchQuerySuggestions } from '@/features/search/api';
import { isHiddenFacet } from '@/features/search/filters/refinements';
import type { QuerySuggestionHit } from '@/features/search/types';
import { dehyphenateLabel, parseHighlightedAttribute } from '@/features/search/utilities';
import { ArrowTopLeftIcon, TreeMenuIcon } from '@/icons';
import type { SuggestionPress } from './usePageActions';

/**
 * Loads suggestions for a text. A late reply for an older text is not shown. After a failure, the previous suggestions stay
 * visible.
 */
function useQuerySuggestions(text: string) {
  const [hits, setHits] = useState<QuerySuggestionHit[]>([]);
  useEffect(() => {
    if (text.length < MIN_SEARCH_KEYWORD_LENGTH) return setHits([]);
    let isCurrent = true;
    searchQuerySuggestions({ q: text }).then(
      ({ data }) => isCurrent && setHits(data),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [text]);
  return hits;
}

const generatedSuggestion = (query: string): QuerySuggestionHit => ({
  document: { id: 'generated suggesion id', query, popularity: 0, collections: [], brand: '', title: '' },
  highlight: { field: 'query', matched_tokens: [query], snippet: `<mark>${query}</mark>` },
});

const getTopMatchingCategory = ({ document }: QuerySuggestionHit) =>
  document.collections?.find((handle) => !isHiddenFacet(handle));

type Handlers = Record<'onPressItem' | 'onSelectAutoComplete', (press: SuggestionPress) => void>;

export function SearchSuggestionsV2({ text, ...handlers }: Handlers & { text: string }) {
  const hits = useQuerySuggestions(text);
  if (text.length < MIN_SEARCH_KEYWORD_LENGTH) return null;
  const items = (hits.length > 0 ? hits : [generatedSuggestion(text)]).filter(
    ({ highlight }) => Object.keys(highlight ?? {}).length > 0,
  );
  return (
    <View testID="query_suggestions" style={styles.list}>
      <Rows of={items} keyOf={(item) => item.document.id}>
        {(item, index) => (
          <SearchSuggestionItemV2 {...handlers} item={item} index={index} found={hits.length} />
        )}
      </Rows>
    </View>
  );
}

function SearchSuggestionItemV2({
  item,
  index,
  found,
  onPressItem,
  onSelectAutoComplete,
}: Handlers & { item: QuerySuggestionHit; index: number; found: number }) {
  const { t } = useTranslation();
  const press = { document: item.document, index, found };
  const collection = index === 0 ? getTopMatchingCategory(item) : undefined;
  return (
    <>
      <View style={styles.row}>
        <Pressable role="button" style={[styles.row, sharedStyles.flex1]} onPress={() => onPressItem(press)}>
          <SearchKeywordHighlightV2 snippet={item.highlight.snippet} />
        </Pressable>
        <IconButton
          aria-label={`${t('search.label.searchFor')} ${item.document.query}`}
          accessibilityId="complete_suggestion"
          hitSlop={10}
          icon={<ArrowTopLeftIcon size={16} />}
          onPress={() => onSelectAutoComplete(press)}
        />
      </View>
      {collection ? (
        <Pressable
          role="button"
          testID="suggested_category"
          style={styles.row}
          onPress={() => onPressItem({ ...press, collection })}
        >
          <TreeMenuIcon size={16} />
          <Text numberOfLines={1} style={styles.category}>
            {t('global.in')}
            <Text style={styles.plain}>{` ${dehyphenateLabel(collection)}`}</Text>
          </Text>
        </Pressable>
      ) : null}
    </>
  );
}

const SearchKeywordHighlightV2 = ({ snippet }: { snippet?: string }) => (
  <Text numberOfLines={1} style={styles.plain}>
    {parseHighlightedAttribute(snippet).map(({ value, isHighlighted }, index) => (
      <Text key={index} style={isHighlighted ? styles.matched : styles.plain}>
        {value}
      </Text>
    ))}
  </Text>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: spaces.tds_global_space_16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    minHeight: spaces.tds_global_space_36,
  },
  plain: {
    ...fonts.style.tds_ui_font_body_regular,
    lineHeight: 24,
    color: colors.tds_global_color_grey_40,
    flexShrink: 1,
  },
  matched: { ...fonts.style.tds_ui_font_body_bold, lineHeight: 24 },
  category: { ...fonts.style.tds_ui_font_body_regular, textTransform: 'capitalize', flexShrink: 1 },
});
