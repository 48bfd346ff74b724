import { useIsFocused } from '@react-navigation/native';
import { type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { MIN_SEARCH_KEYWORD_LENGTH } from '@/configuration/constants/values';
import { PERFORMANCE_IMPROVEMENTS_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { SEARCH_DEBOUNCE_DELAY_KEY } from '@/configuration/flags/valueKeys';
import { getRemoteValue } from '@/configuration/remoteConfig';
import { ownValue } from '@/core/ownValue';
import { useAppSelector } from '@/core/storeHooks';
import { useDebounce } from '@/core/useDebounce';
import { TextInput, type TextInputHandle } from '@/design/atoms/TextInput';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import * as actions from '@/features/search/actions';
import { boxStyles } from '@/features/search/components/boxStyles';
import { currentSearch, currentState, dispatchAll, refine } from '@/features/search/connectors';
import { pageNameOfBox, trackSearchStart } from '@/features/search/events';
import { useBoxTexts } from '@/features/search/hooks/useBoxTexts';
import { useSearchScreen } from '@/features/search/hooks/useSearchScreen';
import { getSearchHistoryPossibleKeywordSelector } from '@/features/search/selectors';
import { getMinKeywordLength } from '@/features/search/settings';
import { CrossCircleIcon, SearchIcon } from '@/icons';
import { TriggerTypeValue } from '@/tracking/events';

const DEBOUNCE_MS = 750;

const selectDebounceDelay = () =>
  getFeatureToggle(PERFORMANCE_IMPROVEMENTS_FLAG)
    ? DEBOUNCE_MS
    : getRemoteValue(SEARCH_DEBOUNCE_DELAY_KEY).asNumber();

/**
 * Called when the customer submits a keyword. Adds the keyword to the history if it has already found products. Otherwise, only
 * records that the keyword was submitted.
 */
function noteSubmitted(keyword: string) {
  if (!getFeatureToggle(PERFORMANCE_IMPROVEMENTS_FLAG)) return;
  const key = keyword.toLowerCase();
  const marks = getSearchHistoryPossibleKeywordSelector(currentState()) ?? {};
  if (ownValue(marks, key) !== 'FOUND_RESULTS')
    return dispatchAll(actions.setPossibleSearchHistoryKeywordAction({ ...marks, [key]: 'PENDING_REQUEST' }));
  const { [key]: _settled, ...others } = marks;
  dispatchAll(
    actions.addToSearchHistoryAction(keyword),
    actions.setPossibleSearchHistoryKeywordAction(others),
  );
}

/**
 * Searches for a text when the customer submits it or stops typing. Does nothing if the results are already loaded or loading.
 */
function searchFor(keyword: string, isSubmitted: boolean, lastKeyword: string) {
  const { autoCorrect, autoCategorise, filterParamsV2, isFocusSearch, newSearchRequest, result } =
    currentSearch();
  // A submitted text opens the results screen, so it must be searched even if it is short.
  const shortest = isSubmitted ? Math.max(1, getMinKeywordLength()) : MIN_SEARCH_KEYWORD_LENGTH;
  const isLongEnough = keyword.length >= shortest;
  const isThere = keyword === lastKeyword && (newSearchRequest || result?.keyword === keyword);
  if (isLongEnough && (!isThere || filterParamsV2?.seller))
    refine(keyword, autoCorrect, autoCategorise, true);
  // Hides the loader if no search is running, because each keystroke shows the loader.
  else dispatchAll(actions.setSearchLoaderAction(newSearchRequest));

  dispatchAll(
    actions.setSuggestionToggleAction(isLongEnough && !isSubmitted),
    isLongEnough && !isSubmitted && !isFocusSearch && actions.setIsFocusSearchAction(true),
    !isLongEnough && actions.setIsSubmittingAction(false),
    keyword !== '' && actions.setSearchValueActionV2(keyword),
  );
}

type Props = {
  ref: Ref<TextInputHandle>;
  /** Called for each keystroke. */
  onChangeSearchValue: (text: string) => void;
  onFocus: () => void;
  /** Called when the input loses focus while its text is too short. */
  onBlur: () => void;
  onClear: () => void;
  /** Called when the Escape key is pressed. */
  onCancel?: () => void;
  onSubmitEditing: (text: string) => void;
};

/** The input of the search page. It searches each time the customer stops typing for a moment. */
export function SearchInputV2({
  ref,
  onChangeSearchValue,
  onFocus,
  onBlur,
  onClear,
  onCancel,
  onSubmitEditing,
}: Props) {
  const { t } = useTranslation();
  const { route, megaLanding } = useSearchScreen();
  const { text, placeholder } = useBoxTexts();
  const [typed, setTyped] = useState(text);
  const [followed, setFollowed] = useState(text);
  const lastKeyword = useRef('');
  const isStartPending = useRef(true);
  const [debounce, cancelDebounce] = useDebounce({
    delay_ms: useAppSelector(selectDebounceDelay),
    fn: onChangeValue,
  });

  if (text !== followed) {
    setFollowed(text);
    // Keeps the typed text if only its spaces differ from the trimmed `text`, so that the customer can type a space between two
    // words.
    if (typed.trim() !== text) setTyped(text);
  }

  // Cancels the delayed search when the customer leaves the screen or presses a suggestion.
  const cancel = useEffectEvent(cancelDebounce);
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: also cancel the search when `text` changes from outside
  useEffect(() => {
    if (isFocused) return () => cancel();
  }, [isFocused, text]);

  function onChangeValue(value: string, isSubmitted: boolean) {
    if (isStartPending.current) dispatchAll(actions.setStartLoadingTime(Date.now()));
    isStartPending.current = false;
    searchFor(value.trim(), isSubmitted, lastKeyword.current);
    lastKeyword.current = value.trim();
  }

  function onChangeText(value: string) {
    onChangeSearchValue(value);
    dispatchAll(
      actions.setAutoCorrect(true),
      actions.setAutoCategorise(true),
      actions.setEventDataAction(null),
    );
    debounce(value, false);
    setTyped(value);
  }

  function submit() {
    const keyword = typed.trim();
    cancelDebounce();
    if (keyword !== '' && keyword.length >= getMinKeywordLength()) {
      dispatchAll(actions.setIsSubmittingAction(true));
      onSubmitEditing(keyword);
      noteSubmitted(keyword);
    }
    onChangeValue(typed, true);
  }

  function blur() {
    if (typed.length >= getMinKeywordLength()) return;
    isStartPending.current = true;
    onBlur();
  }

  function empty(tell?: () => void) {
    if (!tell) return;
    cancelDebounce();
    setTyped('');
    tell();
  }

  function cancelSearch() {
    isStartPending.current = true;
    empty(onCancel);
  }

  return (
    <View style={boxStyles.box}>
      <View style={boxStyles.field}>
        <SearchIcon size={16} />
        <TextInput
          ref={ref}
          role="searchbox"
          testID="search_field"
          aria-label={placeholder}
          autoComplete="off"
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="search"
          placeholder={placeholder}
          value={typed}
          style={[boxStyles.text, styles.input]}
          onChangeText={onChangeText}
          onSubmitEditing={submit}
          onPressIn={() =>
            trackSearchStart(pageNameOfBox(route.name), TriggerTypeValue.SearchBar, megaLanding())
          }
          onFocus={onFocus}
          onBlur={blur}
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && cancelSearch()}
        />
      </View>
      {text !== '' && (
        <IconButton
          aria-label={t('search.label.clear')}
          accessibilityId="clear_searching_button"
          hitSlop={8}
          icon={<CrossCircleIcon size={16} color={colors.tds_global_color_grey_40} />}
          containerStyle={boxStyles.button}
          onPress={() => empty(onClear)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ input: { flex: 1, alignSelf: 'stretch', padding: 0 } });
