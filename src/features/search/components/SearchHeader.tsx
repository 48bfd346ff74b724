import type { PropsWithChildren, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/design/components/IconButton';
import { spaces } from '@/design/tokens/spaces';
import { SEARCH_HEADER_PADDING_BOTTOM, SEARCH_INPUT_BOX_PADDING_TOP } from '@/features/home/headerDimensions';
import { ChevronLeftIcon } from '@/icons';
import { SearchInputBox } from './SearchInputBox';

type Props = {
  onPressBackBtn?: () => void;
  onPressSearchBtn: () => void;
  /** Rendered instead of the back button. */
  customizeBackBtn?: ReactNode;
  isFromMultiSearch?: boolean;
};

/** A back button and a search box. The box shows the text of the current search. A press on the box opens the search page. */
export const SearchHeader = ({
  onPressBackBtn,
  onPressSearchBtn,
  customizeBackBtn,
  isFromMultiSearch,
}: Props) => (
  <SearchHeaderRow onPressBackBtn={onPressBackBtn} customizeBackBtn={customizeBackBtn}>
    <SearchInputBox isFromMultiSearch={isFromMultiSearch} goToSearchPage={onPressSearchBtn} />
  </SearchHeaderRow>
);

export function SearchHeaderRow({
  onPressBackBtn,
  customizeBackBtn,
  children,
}: PropsWithChildren<Pick<Props, 'onPressBackBtn' | 'customizeBackBtn'>>) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {customizeBackBtn ?? (
        <IconButton
          aria-label={t('global.back')}
          accessibilityId="back_button"
          hitSlop={12}
          icon={<ChevronLeftIcon />}
          containerStyle={styles.back}
          onPress={onPressBackBtn}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    paddingTop: SEARCH_INPUT_BOX_PADDING_TOP,
    paddingBottom: SEARCH_HEADER_PADDING_BOTTOM,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  back: { alignSelf: 'stretch' },
});
