import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { EvenText } from '@/design/atoms/EvenText';
import { Text } from '@/design/atoms/Text';
import { openKeyboard, TextInput, type TextInputHandle } from '@/design/atoms/TextInput';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { IconButton } from '@/design/components/IconButton';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fontSizeGlobal, fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { CloseIcon } from '@/icons';
import { AnalyticsEvents } from '@/tracking/catalogue';
import {
  clearMultiListChipsAction,
  removeMultiListChipsAction,
  setMultiListChipsAction,
  setMultiListSearchAction,
} from '../actions';
import { dispatchAll } from '../connectors';
import { trackSearchEvent } from '../events';
import { getMultiListChips, getMultiListSearch } from '../selectors';
import {
  errorCheckMultiListQueries,
  getMultiListSearchRegex,
  getMultiSearchValue,
  hasCommaNotAtEnd,
  maximumListQueriesLength,
  validateMultiListQueries,
} from './rules';

const FOCUS_DELAY_MS = 100;

type Props = { isVisible: boolean; pageName: string; onDismissSheet: () => void; searchBtnAll: () => void };

/** The sheet where the customer types a shopping list. The list is still there after a restart of the app. */
export const MultiListSearchModel = (props: Props) => (
  <BottomSheet
    visible={props.isVisible}
    onDismiss={props.onDismissSheet}
    thinDraggableZone
    dragFromTopOnly
    showDraggableIcon={false}
    closeOnDragDown={false}
    contentStyle={styles.sheet}
  >
    <ListForm {...props} />
  </BottomSheet>
);

function ListForm({ pageName, onDismissSheet, searchBtnAll }: Props) {
  const { t } = useTranslation();
  const chips = useAppSelector(getMultiListChips) ?? [];
  const stored = useAppSelector(getMultiListSearch) ?? '';
  const [text, setText] = useState(stored);
  const [hasError, setHasError] = useState(false);
  const input = useRef<TextInputHandle>(null);
  const area = useRef<ScrollView>(null);
  const showsError = hasError && text.length > 1;
  const canSearch = errorCheckMultiListQueries(getMultiSearchValue(chips, stored), hasError);
  const events = AnalyticsEvents.Search;

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  function accept(typed: string) {
    setText(typed);
    setHasError(false);
    dispatchAll(setMultiListSearchAction(typed));
  }

  function onChangeText(typed: string) {
    if (typed.length > 2 && typed.endsWith(',') && !hasCommaNotAtEnd(typed)) {
      const keyword = typed.slice(0, -1).trim();
      if (!keyword || showsError) return;
      dispatchAll(setMultiListChipsAction(keyword));
      return accept('');
    }
    const isKeyword =
      typed.trimStart().length < 2 ||
      (getMultiListSearchRegex().test(typed) && validateMultiListQueries(typed));
    if (isKeyword && !typed.includes(',')) return accept(typed);
    setText(typed);
    setHasError(true);
  }

  function clearAll() {
    accept('');
    dispatchAll(clearMultiListChipsAction());
    trackSearchEvent(events.LIST_SEARCH_CLEAR, { pageName });
  }

  function dismiss() {
    onDismissSheet();
    trackSearchEvent(events.LIST_SEARCH_DISMISSED, { pageName });
  }

  function searchAll() {
    if (!canSearch) return;
    trackSearchEvent(events.MULTI_LIST_SEARCH_PERFORM, { pageName, queries: text.split(',') });
    searchBtnAll();
  }

  return (
    <>
      <View style={styles.form}>
        <IconButton
          aria-label={t('screens.close')}
          icon={<CloseIcon size={24} />}
          containerStyle={styles.close}
          onPress={dismiss}
        />
        <EvenText style={fonts.style.tds_ui_font_body_bold}>
          {t('search.label.searchMultipleProductsByEntering')}
        </EvenText>
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={[styles.box, showsError && styles.faultyBox]}
          onPress={() => openKeyboard(input.current)}
        >
          <Text style={[styles.note, showsError && styles.alarm]}>{t('search.label.enterProductsList')}</Text>
          <ScrollView
            ref={area}
            keyboardShouldPersistTaps="always"
            style={styles.area}
            contentContainerStyle={styles.chips}
            onContentSizeChange={() => area.current?.scrollToEnd()}
          >
            {chips.map((chip, index) => (
              <MultiSearchChipNew
                key={index}
                chip={chip}
                handleCrossIconPress={() => dispatchAll(removeMultiListChipsAction(index))}
              />
            ))}
            <TextInput
              ref={input}
              aria-label={t('search.label.enterProductsList')}
              contextMenuHidden
              autoCorrect={false}
              returnKeyType="search"
              maxLength={maximumListQueriesLength(text)}
              placeholder={chips.length === 0 ? t('search.label.egMilkBreadFruits') : ''}
              value={text}
              style={styles.input}
              onChangeText={onChangeText}
              onSubmitEditing={searchAll}
            />
          </ScrollView>
        </Pressable>
        <Text style={[styles.note, showsError && styles.alarm]}>
          {t(showsError ? 'search.label.incorrectFormatAddComma' : 'search.label.addCommaAsSeparator')}
        </Text>
      </View>
      <View style={[styles.footer, sharedStyles.dividerTop]}>
        <Pressable role="button" hitSlop={12} onPress={clearAll}>
          <Text style={[styles.clear, (text !== '' || chips.length > 0) && styles.alarm]}>
            {t('search.label.clearAll')}
          </Text>
        </Pressable>
        <Button
          title={t('search.label.searchAll')}
          disabled={!canSearch}
          style={styles.search}
          onPress={searchAll}
        />
      </View>
    </>
  );
}

function MultiSearchChipNew({
  chip,
  handleCrossIconPress,
}: {
  chip: string;
  handleCrossIconPress: () => void;
}) {
  const { t } = useTranslation();
  return (
    <View testID="multi_list_chip" style={styles.chip}>
      <Text numberOfLines={1} style={styles.chipText}>
        {chip}
      </Text>
      <IconButton
        aria-label={`${t('search.label.clear')} ${chip}`}
        hitSlop={8}
        icon={<CloseIcon size={15} />}
        onPress={handleCrossIconPress}
      />
    </View>
  );
}

const ROW = spaces.tds_global_space_28;

const styles = StyleSheet.create({
  sheet: { padding: 0, paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
  // On small phones with an open keyboard, the chips scroll and the buttons stay visible.
  form: {
    flexShrink: 1,
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_24,
  },
  close: { alignSelf: 'flex-end' },
  box: {
    flexShrink: 1,
    gap: spaces.tds_global_space_4,
    marginTop: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_12,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_8,
    borderColor: colors.tds_global_color_grey_30,
    cursor: 'auto',
  },
  faultyBox: { borderColor: colors.tds_global_color_red },
  note: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },
  alarm: { color: colors.tds_global_color_red },
  area: { minHeight: ROW, maxHeight: spaces.tds_global_space_100 },
  // With this gap, three rows of chips exactly fill the maximum height of `area`.
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.tds_global_space_8 },
  input: {
    ...fonts.style.tds_ui_font_body_regular,
    flexGrow: 1,
    flexBasis: spaces.tds_global_space_80,
    height: ROW,
    padding: 0,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_6,
    maxWidth: '100%',
    height: ROW,
    paddingHorizontal: spaces.tds_global_space_12,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_16,
    borderColor: colors.tds_global_color_grey_20,
  },
  chipText: {
    ...fonts.style.tds_ui_font_body_regular,
    fontSize: fontSizeGlobal.tds_global_font_size_15,
    flexShrink: 1,
  },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: spaces.tds_global_space_64,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  clear: { ...fonts.style.tds_ui_font_body_semi, color: colors.tds_global_color_grey_40 },
  search: { width: spaces.tds_global_space_168, height: spaces.tds_global_space_40 },
});
