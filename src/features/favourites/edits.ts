import { createChoices } from '@/core/choices';
import { outcomeOf } from '@/core/outcomes';
import { storeFacade } from '@/core/storeFacade';
import { updateFavouriteAction } from './actions';
import { selectCurrentFavourite } from './selectors';
import type { FavouriteEdit } from './types';

/** An edit replaces the whole list on the service, so edits and whatever else changes the lists take turns. */
export const listChanges = createChoices<FavouriteEdit>();

/** Shows an edit at once and sends it after a quiet second. A newer one of the same list takes over, with its message. */
export function editList(edit: FavouriteEdit) {
  const { id } = edit.update;
  const state = storeFacade.getState();
  const onItsWay = listChanges.chosen(id);
  const shown = onItsWay?.update ?? (state && selectCurrentFavourite(state));
  const bases = shown && [...(onItsWay?.bases ?? []), shown];
  const whole = { bases, ...listChanges.waiting(id), ...edit };
  return listChanges.choose(id, whole, () => outcomeOf(updateFavouriteAction(whole)));
}
