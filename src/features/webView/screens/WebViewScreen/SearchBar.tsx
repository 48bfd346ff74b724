import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { IconButton } from '@/design/components/IconButton';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { setIsGlobalSearchAction } from '@/features/search/actions';
import { SearchInputBox } from '@/features/search/components/SearchInputBox';
import { PAGE_NAME } from '@/features/search/constants';
import { ChevronLeftIcon } from '@/icons';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import type { Exit } from '../../hooks/useExit';

export function SearchBar({ exit }: { exit: Exit }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();

  function goBack() {
    dispatch(setIsGlobalSearchAction(true));
    exit.pop();
  }

  return (
    <View style={[styles.bar, sharedStyles.divider]}>
      <IconButton icon={<ChevronLeftIcon />} aria-label={t('global.back')} onPress={goBack} />
      <View style={styles.box}>
        <SearchInputBox
          goToSearchPage={() => navigate(Routes.SearchPage, { previousRoute: PAGE_NAME.SEARCH })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, height: spaces.tds_global_space_40 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_8,
  },
});
