import type { Action } from '@reduxjs/toolkit';
import { call, put, race, select, take } from 'typed-redux-saga';
import { sendAndCheck } from '@/clients/lostReply';
import { FAVOURITE_ASYNC_STORAGE_KEY } from '@/configuration/appConstants';
import { PERFORMANCE_IMPROVEMENTS_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { translator } from '@/localisation/translator';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { keyValue } from '@/platform/keyValue';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import * as actions from '../actions';
import { type Caller, callerOf, createList, fetchList, fetchLists, removeList } from '../api';
import { selectListsInUse } from '../selectors';
import type { FavouriteListLite } from '../types';
import { countChanges, noteChange, settleEdits } from './edits';
import { attempt, storeLists } from './steps';

const factsOf = ({ id, name, shoppingListItems }: FavouriteListLite) => ({
  id,
  name,
  shoppingListItemsCount: shoppingListItems.length,
});

/** A reply that a change has overtaken is asked for again. */
function* betweenChanges<Reply>(load: () => Promise<Reply>) {
  while (true) {
    yield* settleEdits();
    const changesBefore = countChanges();
    const reply = (yield* call(load)) as Reply;
    if (countChanges() === changesBefore) return reply;
  }
}

export function* getFavouriteListSaga() {
  const caller = yield* select(callerOf);
  function* load() {
    const lists = yield* betweenChanges(() => fetchLists(caller));
    // First: screens look at the time whenever the lists change.
    yield* call(keyValue.setItem, FAVOURITE_ASYNC_STORAGE_KEY, String(Date.now()));
    yield* storeLists(caller, lists);
  }
  const isLoaded = caller.common.accessToken && (yield* attempt(load));
  if (!isLoaded) yield* put(actions.failFavouriteListAction());
}

function* sendNewList(name: string) {
  const caller = yield* select(callerOf);
  const heldIds = (yield* select(selectListsInUse, caller.areIdsOnly)).map(({ id }) => id);
  const isNew = (list: FavouriteListLite) => list.name === name && !heldIds.includes(list.id);
  return yield* sendAndCheck<FavouriteListLite | undefined>({
    send: () => createList(caller, name),
    find: async () => (await fetchLists(caller)).find(isNew),
    key: JSON.stringify([name, heldIds]),
  });
}

export function* createFavouriteListSaga({
  payload: listName,
}: ReturnType<typeof actions.createFavouriteListAction>) {
  const isAnswered = yield* attempt(function* () {
    const list = listName ? yield* sendNewList(listName) : undefined;
    if (!list) return;
    const message = translator.t('favourites.message.listCreated', { listName });
    showFlashMessage({ type: 'success', icon: 'success', message });
    yield* put(trackSDKEventAction(AnalyticsEvents.Shopping.FAVOURITE_LIST_CREATE, factsOf(list)));
  });
  yield* put(isAnswered ? actions.getFavouriteListAction() : actions.failCreateFavouriteListAction(listName));
}

const forgetsList = (action: Action) => actions.setFavouriteAction.match(action) && !action.payload;

export function* getFavouriteSaga({
  payload: { id, loading },
}: ReturnType<typeof actions.getFavouriteAction>) {
  const caller = yield* select(callerOf);
  function* load() {
    yield* put(actions.setFavouriteAction(yield* betweenChanges(() => fetchList(caller, id))));
  }
  const { isLoaded } = yield* race({
    isLoaded: call(attempt, load, Boolean(loading)),
    left: take(forgetsList),
  });
  if (isLoaded === false) yield* put(actions.failFavouriteAction());
}

function* sendRemoval(caller: Caller, listId: string) {
  const isGone = yield* sendAndCheck({
    send: () => removeList(caller, listId),
    find: async () => (await fetchLists(caller)).every(({ id }) => id !== listId) || undefined,
    key: `removal of list ${listId}`,
  });
  if (!isGone) throw new Error('The list was not deleted');
  noteChange();
}

export function* deleteFavouriteSaga({
  payload: { id, name },
}: ReturnType<typeof actions.deleteFavouriteAction>) {
  const caller = yield* select(callerOf);
  const isDeleted = yield* attempt(function* () {
    yield* settleEdits();
    yield* sendRemoval(caller, id);
  });
  yield* put(actions.setUnableDeleteListAction(!isDeleted));
  if (!isDeleted) return;

  yield* put(actions.removeListByIdAction({ id, isFavouriteListImprovementEnabled: caller.areIdsOnly }));
  navigate(Routes.FavouriteList);
  yield* put(trackSDKEventAction(AnalyticsEvents.Shopping.FAVOURITE_LIST_DELETE, { id, name }));
  const message = translator.t('favourites.message.listRemoved', { listName: name });
  showFlashMessage({ type: 'info', icon: 'info', message });
  if (!getFeatureToggle(PERFORMANCE_IMPROVEMENTS_FLAG)) yield* put(actions.getFavouriteListAction());
}

export function* trackFavouriteListUpdateSaga({
  payload,
}: ReturnType<typeof actions.trackFavouriteListUpdateAction>) {
  yield* put(trackSDKEventAction(AnalyticsEvents.Shopping.FAVOURITE_LIST_UPDATE, factsOf(payload)));
}
