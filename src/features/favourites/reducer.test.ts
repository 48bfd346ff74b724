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
const loaded = [actions.setFavouriteListAction(held), actions.setFavouriteListActionDeprecated(held)];

test.each([
  [true, { list: held, listLite: [{ id: 'b', name: 'Weekly', shoppingListItems: [{ id: '7' }] }] }],
  [false, { list: [edited], listLite: held }],
])(
  'an edit and a removal change only the form in use (ids only: %s)',
  (isFavouriteListImprovementEnabled, expected) => {
    const { favourites } = stateAfter(
      ...loaded,
      ...[edited, list('unknown')].map((update) =>
        actions.updateListByIdAction({ list: update, isFavouriteListImprovementEnabled }),
      ),
      ...['a', 'unknown'].map((id) =>
        actions.removeListByIdAction({ id, isFavouriteListImprovementEnabled }),
      ),
    );
    expect({ list: favourites.list, listLite: favourites.listLite }).toEqual(expected);
  },
);
