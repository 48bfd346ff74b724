import { useEffect } from 'react';
import { SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { CLOSE_DURATION } from '@/design/components/BottomSheet/useSheetPresence';
import { useStateOfPage } from '@/navigation/hooks/useStateOfPage';
import { FavouriteModalId } from '../constants';
import { selectListsInUse, selectListsStanding } from '../selectors';

type State = { waiting: FavouriteModalId[]; current?: FavouriteModalId; wasUsed?: boolean };

const NONE: State = { waiting: [] };

export type ModalQueue = {
  currentModal?: FavouriteModalId;
  closeCurrentModal: () => void;
  addToModalQueue: (id: FavouriteModalId) => void;
};

/** Opens the favourites' sheets one after another. */
export function useModalQueue() {
  const isMigrated = useFeatureToggle(SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED);
  const hasNone = useAppSelector(
    (state) => selectListsStanding(state) === 'loaded' && selectListsInUse(state).length === 0,
  );
  const [state, setState] = useStateOfPage('favourite sheets', NONE);

  useEffect(() => {
    if (state.current || state.waiting.length === 0) return;
    const [current, ...waiting] = state.waiting;
    // Waits until the closed sheet has slid away.
    const timer = setTimeout(() => setState({ ...state, current, waiting }), isMigrated ? 0 : CLOSE_DURATION);
    return () => clearTimeout(timer);
  }, [state, isMigrated, setState]);

  // A double tap adds the sheet only once.
  const addToModalQueue = (id: FavouriteModalId) =>
    setState((held) =>
      held.current === id || held.waiting.includes(id)
        ? held
        : { ...held, waiting: [...held.waiting, id], wasUsed: true },
    );
  const closeCurrentModal = () => setState((held) => (held.current ? { ...held, current: undefined } : held));
  const queue: ModalQueue = { currentModal: state.current, closeCurrentModal, addToModalQueue };

  return {
    queue,
    wasUsed: Boolean(state.wasUsed),
    /** Opens the first sheet: the lists, or the form for a new list if the customer has no lists. */
    start: () =>
      addToModalQueue(hasNone ? FavouriteModalId.CREATE_LIST_MODAL : FavouriteModalId.ADD_TO_LIST_MODAL),
  };
}
