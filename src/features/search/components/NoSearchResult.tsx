import { useTranslation } from 'react-i18next';
import { Image, Keyboard, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { CentredText } from '@/design/atoms/CentredText';
import { Button } from '@/design/components/Button';
import { Loader } from '@/design/components/Loader';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { WarningIcon } from '@/icons';
import { setIsFocusSearchAction } from '../actions';
import { searchResultSelector } from '../selectors';

const LARGEST_PICTURE = 240;

type Props = {
  searchText?: string;
  /** The name of the list. The message shows it if the customer typed no text. */
  listName?: string;
  onPressSearchInAllCategories?: () => void;
  /** Whether the search page shows this message while the customer is typing. */
  fromSearchStart?: boolean;
  /** Whether highlighted products are shown above the message. There is then less room for the picture. */
  isCompact?: boolean;
};

function selectCanWiden({ search: { data } }: RootState) {
  const { category, collections, collectionIds } = data.filterParamsV2 ?? {};
  return !data.isGlobalSearch && Boolean(category || collections || collectionIds);
}

export function NoSearchResult({
  searchText = '',
  listName = '',
  onPressSearchInAllCategories,
  fromSearchStart,
  isCompact,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const hasResult = useAppSelector((state) => Boolean(searchResultSelector(state)));
  const canWiden = useAppSelector(selectCanWiden) && !fromSearchStart && searchText !== '';
  const side = Math.min(LARGEST_PICTURE, useWindowDimensions().height / 3) / (isCompact ? 2 : 1);

  function leaveInput() {
    dispatch(setIsFocusSearchAction(false));
    Keyboard.dismiss();
  }

  if (!hasResult)
    return (
      <View style={styles.area}>
        <Loader />
      </View>
    );
  return (
    <Pressable
      testID="no_search_result"
      accessible={false}
      style={[styles.area, fromSearchStart && styles.shrinking]}
      onPress={fromSearchStart ? leaveInput : undefined}
    >
      <Image
        source={imageAssets.searchResults}
        resizeMode="contain"
        style={[{ width: side, height: side }, fromSearchStart && styles.shrinking]}
      />
      <CentredText role="heading" style={fonts.style.tds_ui_font_heading_semi}>
        {t('search.label.weAreSorry')}
      </CentredText>
      <CentredText style={styles.text}>
        {`${t('search.label.couldNotFindResults')} "${searchText || listName}". ${t('search.label.doYouWantToSearchAgain')}`}
      </CentredText>
      {canWiden && (
        <Button
          title={t('search.button.searchInAllCategory')}
          style={styles.button}
          onPress={onPressSearchInAllCategories}
        />
      )}
    </Pressable>
  );
}

export function SearchResultError({
  text,
  onPressRetryButton,
}: {
  text: string;
  onPressRetryButton?: () => void;
}) {
  const { t } = useTranslation();
  return (
    <View testID="search_result_error" style={styles.area}>
      <WarningIcon size={32} color={colors.tds_global_color_black} />
      <CentredText role="alert" style={fonts.style.tds_ui_font_heading_semi}>
        {text}
      </CentredText>
      <Button
        outline
        title={t('search.button.tryAgain')}
        style={styles.retry}
        textStyle={styles.retryText}
        onPress={onPressRetryButton}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_24,
    cursor: 'auto',
    backgroundColor: colors.tds_global_color_white,
  },
  shrinking: { flexShrink: 1 },
  text: { ...fonts.style.tds_ui_font_body_regular, color: colors.tds_global_color_grey_50 },
  button: { width: 247, marginTop: spaces.tds_global_space_16 },
  retry: {
    width: 211,
    height: 44,
    marginTop: spaces.tds_global_space_16,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_4,
    borderColor: colors.tds_global_color_purple,
  },
  retryText: { color: colors.tds_global_color_purple },
});
