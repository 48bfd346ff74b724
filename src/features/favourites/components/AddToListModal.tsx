import { use } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { accessibility } from '@/design/accessibility';
import { Button } from '@/design/components/Button';
import { NoteDraft } from '@/design/components/closeModals';
import { Rows } from '@/design/lists/Rows';
import { ScreenState } from '@/design/molecules/ScreenState';
import { getFavouriteListAction } from '../actions';
import { FavouriteModalId } from '../constants';
import { selectListsStanding } from '../selectors';
import type { FavouriteListLite } from '../types';
import { FavouriteSheet } from './FavouriteSheet';
import { AddListButton, FavouriteModalListItem } from './rows';

type Choice = {
  /** The ticked lists. */
  inclusiveLists: readonly FavouriteListLite[];
  onItemPress: (list: FavouriteListLite) => void;
  onCreateListPress: () => void;
};

type Props = Choice & {
  visible: boolean;
  favourites: readonly FavouriteListLite[];
  /** Disables the "Save" button. */
  disabled: boolean;
  onSaveButtonPress: () => void;
  onClose: () => void;
  backgroundOpacity?: number;
};

const before = (close: () => void, step: () => void) => () => {
  step();
  close();
};

export function AddToListModal(props: Props) {
  const {
    favourites,
    inclusiveLists,
    disabled,
    onItemPress,
    onCreateListPress,
    onSaveButtonPress,
    ...sheet
  } = props;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const standing = useAppSelector(selectListsStanding);
  return (
    <FavouriteSheet
      {...sheet}
      title={t('favourites.label.addProductToList')}
      footer={(close) => (
        <Button title={t('global.save')} disabled={disabled} onPress={before(close, onSaveButtonPress)} />
      )}
    >
      {(close) => (
        <View {...accessibility(FavouriteModalId.ADD_TO_LIST_MODAL)}>
          <ScreenState
            {...progressOf(standing)}
            isEmpty={favourites.length === 0 && standing !== 'loaded'}
            onRetry={() => dispatch(getFavouriteListAction())}
          >
            <FavouriteModalList
              list={favourites}
              inclusiveLists={inclusiveLists}
              onItemPress={onItemPress}
              onCreateListPress={before(close, onCreateListPress)}
            />
          </ScreenState>
        </View>
      )}
    </FavouriteSheet>
  );
}

function FavouriteModalList(props: Choice & { list: readonly FavouriteListLite[] }) {
  const noteDraft = use(NoteDraft);
  return (
    <View {...accessibility('favourite_modal_list')}>
      <AddListButton isInSheet onPress={props.onCreateListPress} />
      <Rows of={props.list} keyOf={(favourite) => favourite.id}>
        {(favourite) => (
          <FavouriteModalListItem
            favourite={favourite}
            selected={props.inclusiveLists.some(({ id }) => id === favourite.id)}
            onPress={() => {
              noteDraft?.();
              props.onItemPress(favourite);
            }}
          />
        )}
      </Rows>
    </View>
  );
}
