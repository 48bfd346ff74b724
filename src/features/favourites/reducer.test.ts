import { stateAfter } from '@test/stateAfter';
import * as actions from './actions';
import type { FavouriteItem } from './types';

const list = (id: string) => ({ id, name: id, shoppingListItems: [] });
const held = [list('a'), list('b')];
const edited = {
  id: 'b',
  name: 'Weekly',
  storeCode: '1',
  shoppingListItems: [{ id: '7', quantity: 2 } as FavouriteItem],
};

test.each([
  [
    actions.setFavouriteListAction,
    { list: [], listLite: [{ id: 'b', name: 'Weekly', shoppingListItems: [{ id: '7' }] }] },
  ],
  [actions.setFavouriteListActionDeprecated, { list: [edited], listLite: [] }],
])('lists can be updated and removed, whether they contain whole products or only ids', (load, expected) => {
  const { favourites } = stateAfter(
    actions.setFavouriteListAction([list('older')]),
    actions.setFavouriteListActionDeprecated([list('older')]),
    load(held),
    ...[edited, list('unknown')].map((update) => actions.updateListByIdAction({ list: update })),
    ...['a', 'unknown'].map((id) => actions.removeListByIdAction({ id })),
  );
  expect({ list: favourites.list, listLite: favourites.listLite }).toEqual(expected);
});
