import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { PERFORMANCE_IMPROVEMENTS_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import * as actions from '../actions';
import { callerOf, replaceList } from '../api';
import { getSortedByNameList } from '../lists';
import { selectCurrentFavourite, selectListsInUse } from '../selectors';
import type { FavouriteEdit } from '../types';
import { attempt, storeLists } from './steps';

// An edit replaces the whole list on the service. So edits go out in their order, and whatever else reads or
// changes the lists waits until they have arrived.

const QUIET_MS = 1000;

const unsettled = new Set<Promise<void>>();
let waiting: FavouriteEdit | undefined;
let changeCount = 0;

/** When the count has grown since a load was sent, its reply may be older than what the device holds. */
export const countChanges = () => changeCount;
export function noteChange() {
  changeCount += 1;
}

/** Sends the edit that waits, and ends when no edit is on its way. */
export function* settleEdits() {
  while (unsettled.size > 0) {
    const edits = Promise.all(unsettled);
    yield* put(actions.sendWaitingEditAction());
    yield* call(() => edits);
  }
}

function* updateFavouriteSaga({ update, reload, message }: FavouriteEdit) {
  const caller = yield* select(callerOf);
  const list = yield* call(replaceList, caller, update);
  if (message) showFlashMessage(message);

  yield* put(actions.updateListByIdAction({ list, isFavouriteListImprovementEnabled: caller.areIdsOnly }));
  const held = yield* select(selectListsInUse, caller.areIdsOnly);
  const isOutOfOrder = getSortedByNameList(held).some((entry, index) => entry !== held[index]);
  if (isOutOfOrder) yield* storeLists(caller, held);

  if ((yield* select(selectCurrentFavourite))?.id === list.id) yield* put(actions.setFavouriteAction(list));
  if (reload && !getFeatureToggle(PERFORMANCE_IMPROVEMENTS_FLAG))
    yield* put(actions.getFavouriteListAction());
  yield* put(actions.trackFavouriteListUpdateAction(update));
}

/** Sends the edit after a quiet second, unless a newer one of the same list takes over, with its message. */
export function* holdEditSaga({ payload }: ReturnType<typeof actions.updateFavouriteAction>) {
  const edit = waiting?.update.id === payload.update.id ? { ...waiting, ...payload } : payload;
  const earlier = Promise.all(unsettled);
  let settle = () => {};
  const settled = new Promise<void>((resolve) => (settle = resolve));
  let isReplaced = false;
  unsettled.add(settled);
  waiting = edit;
  noteChange();
  try {
    const { next } = yield* race({
      next: take(actions.updateFavouriteAction),
      quiet: delay(QUIET_MS),
      hurry: take(actions.sendWaitingEditAction),
    });
    isReplaced = next?.payload.update.id === edit.update.id;
    if (isReplaced) return;
    if (waiting === edit) waiting = undefined;
    yield* call(() => earlier);
    const isStored = yield* attempt(() => updateFavouriteSaga(edit), Boolean(edit.reload));
    if (!isStored) {
      showText('warning', 'global.message.somethingWentWrong');
      edit.onFailure?.();
    }
    edit.onSettled?.();
  } finally {
    if (waiting === edit && !isReplaced) waiting = undefined;
    unsettled.delete(settled);
    settle();
  }
}
