import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PERFORMANCE_IMPROVEMENTS_FLAG } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { Loader } from '@/design/components/Loader';
import { showSuccess, showText } from '@/design/flashMessage/outcomeMessages';
import { ScreenState } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { appLoadingSelector } from '@/features/app/selectors';
import { useOnFocus } from '@/navigation/hooks/useOnFocus';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import {
  createFavouriteListAction,
  getFavouriteListAction,
  setFavouriteMigrationMessageFlag,
  setUnableDeleteListAction,
} from '../actions';
import { CreateListModal } from '../components/CreateListModal';
import { FavouriteList } from '../components/FavouriteList';
import { FavoriteListItemSkeletonLoader } from '../components/skeletons';
import { useFavouriteLists, useFetchFavouriteData } from '../hooks/listHooks';
import { selectListsStanding, selectUnableDeleteList, selectUnsavedListName } from '../selectors';

const SKELETON_ROWS = [1, 2, 3, 4, 5];

/**
 * Tells the customer once that their favourites were copied from their earlier TovakClick account. If the screen closes before
 * the message was shown, the message never appears.
 */
function useMigrationMessage(canShow: boolean) {
  const dispatch = useDispatch();
  const isDue = useAppSelector((state) => state.favourites.showFavouriteMigrationMessage) && canShow;
  useEffect(() => {
    if (!isDue) return;
    showSuccess('favourites.message.favouriteHistoryMigration');
    dispatch(setFavouriteMigrationMessageFlag(false));
  }, [dispatch, isDue]);
  useEffect(() => () => void dispatch(setFavouriteMigrationMessageFlag(false)), [dispatch]);
}

/**
 * Shows a message if a list could not be deleted. Then clears the flag `unableDeleteList`, so that the screen of the next
 * opened list does not show the error too.
 */
function useDeleteWarning(isFocused: boolean) {
  const dispatch = useDispatch();
  const isDue = useAppSelector(selectUnableDeleteList) && isFocused;
  useEffect(() => {
    if (!isDue) return;
    showText('warning', 'favourites.label.unableToDeleteList');
    dispatch(setUnableDeleteListAction(false));
  }, [dispatch, isDue]);
}

export function FavouriteListScreen({ navigation }: ScreenProps<typeof Routes.FavouriteList>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isQuiet = useFeatureToggle(PERFORMANCE_IMPROVEMENTS_FLAG);
  const lists = useFavouriteLists();
  const unsavedName = useAppSelector(selectUnsavedListName);
  const isBusy = useAppSelector(appLoadingSelector);
  const standing = useAppSelector(selectListsStanding);
  const [isCreating, setCreating] = useState(false);
  const load = () => dispatch(getFavouriteListAction());

  useFetchFavouriteData();
  useOnFocus(() => isQuiet || load());
  useMigrationMessage(lists.length > 0 && !isBusy);
  useDeleteWarning(isFocused);

  const content = (
    <FavouriteList
      list={lists}
      onItemPress={({ id }) => navigation.navigate(Routes.FavouriteListDetails, { listId: id })}
      onCreateListPress={() => setCreating(true)}
    />
  );

  return (
    <View style={sharedStyles.flex1}>
      <ScreenState
        isEmpty={lists.length === 0}
        {...progressOf(standing)}
        onRetry={load}
        skeleton={isQuiet && SKELETON_ROWS.map((row) => <FavoriteListItemSkeletonLoader key={row} />)}
        empty={content}
      >
        {content}
      </ScreenState>
      <CreateListModal
        visible={isCreating}
        title={t('favourites.label.createList')}
        buttonLabel={t('favourites.button.createList')}
        draft={unsavedName}
        onSubmit={(name) => dispatch(createFavouriteListAction(name))}
        onClose={() => setCreating(false)}
      />
      {!isQuiet && isFocused && isBusy && <Loader />}
    </View>
  );
}
