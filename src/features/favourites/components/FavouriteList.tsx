import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { PERFORMANCE_IMPROVEMENTS_FLAG } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { outcomeOf } from '@/core/outcomes';
import { Button } from '@/design/components/Button';
import { Swipe } from '@/design/components/Swipe';
import { FlatList } from '@/design/lists/FlatList';
import { Notice } from '@/design/molecules/Notice';
import { deleteFavouriteAction, getFavouriteListAction } from '../actions';
import { useSwipeRows } from '../hooks/useSwipeRows';
import type { FavouriteListLite } from '../types';
import { DeleteConfirmation } from './DeleteConfirmation';
import { AddListButton, FavouriteListItem } from './rows';

type Props = {
  list: readonly FavouriteListLite[];
  onItemPress: (list: FavouriteListLite) => void;
  onCreateListPress: () => void;
};

/** Shows all favourite lists of the customer. */
export function FavouriteList({ list, onItemPress, onCreateListPress }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const canPull = useFeatureToggle(PERFORMANCE_IMPROVEMENTS_FLAG);
  // Shows the refresh spinner only after a pull. During an automatic reload, the spinner would move the lists down.
  const [isPulled, setPulled] = useState(false);
  const rows = useSwipeRows();
  const [doomed, setDoomed] = useState<FavouriteListLite>();

  async function refresh() {
    setPulled(true);
    await outcomeOf(getFavouriteListAction());
    setPulled(false);
  }

  function create() {
    rows.closeAll();
    onCreateListPress();
  }

  const empty = (
    <Notice
      image="noFavouriteLists"
      title={t('favourites.label.noLists')}
      text={t('favourites.message.listsEmpty')}
    >
      <Button title={t('favourites.button.addNewList')} onPress={create} />
    </Notice>
  );

  return (
    <>
      <FlatList
        data={list}
        keyExtractor={({ id }) => id}
        bounces={list.length > 0}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        refreshing={isPulled}
        onRefresh={canPull ? refresh : undefined}
        ListHeaderComponent={list.length > 0 ? <AddListButton onPress={create} /> : null}
        ListEmptyComponent={empty}
        renderItem={({ item }) => (
          <Swipe
            onChangeRef={(row) => rows.attach(row, item.id)}
            onOpen={() => rows.closeOthers(item.id)}
            onPressDelete={() => setDoomed(item)}
          >
            <FavouriteListItem
              favourite={item}
              onPress={() => {
                rows.closeAll();
                onItemPress(item);
              }}
            />
          </Swipe>
        )}
      />
      {doomed && (
        <DeleteConfirmation
          of="list"
          name={doomed.name}
          onConfirm={() => dispatch(deleteFavouriteAction(doomed))}
          onClose={() => setDoomed(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
