import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { succeeds } from '@/core/outcomes';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { useAppSelector } from '@/core/storeHooks';
import { useStateOfPage } from '@/navigation/hooks/useStateOfPage';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import {
  createFavouriteListAction,
  updateMultipleFavouriteAction,
  updateMultipleFavouriteWithProductsAction,
} from '../actions';
import { FavouriteModalId } from '../constants';
import { useFavouriteLists } from '../hooks/listHooks';
import type { ModalQueue } from '../hooks/useModalQueue';
import { selectUnsavedListName } from '../selectors';
import type { FavouriteListLite } from '../types';
import { AddToListModal } from './AddToListModal';
import { CreateListModal } from './CreateListModal';

type Props = ModalQueue & {
  product?: { id: string };
  /** The lists that already contain `product`. */
  inclusiveLists: FavouriteListLite[];
  /** If true, saves `products` instead of `product`. */
  multiple?: boolean;
  products?: readonly { id: string }[];
  backgroundOpacity?: number;
};

const { ADD_TO_LIST_MODAL, CREATE_LIST_MODAL } = FavouriteModalId;
const NO_CHANGES: { subject?: string; ticks: ReadonlyMap<string, boolean> } = { ticks: new Map() };
const holds = (lists: FavouriteListLite[], list: FavouriteListLite) => lists.some(({ id }) => id === list.id);

/**
 * Returns the ticked lists. At first, these are the lists in `saved`. The customer's changes are kept when the lists are loaded
 * again, but not when another product (`subject`) is shown. A newly created list is ticked automatically.
 */
function useSelection(lists: FavouriteListLite[], saved: FavouriteListLite[], subject?: string) {
  const [changes, setChanges] = useStateOfPage('favourite ticks', NO_CHANGES);
  const [expected, setExpected] = useState<{ name: string; before: FavouriteListLite[] }>();
  const { ticks } = changes.subject === subject ? changes : NO_CHANGES;
  const tick = ({ id }: FavouriteListLite, isTicked: boolean) =>
    setChanges({ subject, ticks: new Map(ticks).set(id, isTicked) });

  const created =
    expected && lists.find((list) => list.name === expected.name && !holds(expected.before, list));
  if (created) {
    tick(created, true);
    setExpected(undefined);
  }
  return {
    selection: lists.filter((list) => ticks.get(list.id) ?? holds(saved, list)),
    tick,
    /** Forgets the customer's changes after a save, but keeps changes that were made while the save was running. */
    startAgain: () => setChanges((held) => (held === changes ? NO_CHANGES : held)),
    expectList: (name: string) => setExpected({ name, before: lists }),
  };
}

function toggleEvent(list: FavouriteListLite, productId: string, wasTicked: boolean) {
  const { FAVOURITE_LIST_PRODUCT_ADD, FAVOURITE_LIST_PRODUCT_DELETE } = AnalyticsEvents.Shopping;
  const item = list.shoppingListItems.find(({ id }) => id === getProductIdWithoutPrefix(productId));
  return trackSDKEventAction(wasTicked ? FAVOURITE_LIST_PRODUCT_DELETE : FAVOURITE_LIST_PRODUCT_ADD, {
    productId,
    productQuantity: wasTicked && item && 'quantity' in item ? Number(item.quantity) || 1 : undefined,
    listId: list.id,
    listName: list.name,
  });
}

/** The sheet for choosing lists and the sheet for creating a list. Ticks are sent only when "Save" is pressed. */
export function AddToFavouriteModals(props: Props) {
  const { multiple, products, currentModal, closeCurrentModal, addToModalQueue } = props;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const lists = useFavouriteLists();
  const unsavedName = useAppSelector(selectUnsavedListName);
  const product = multiple ? undefined : props.product;
  const saved = multiple ? [] : props.inclusiveLists;
  const { selection, tick, startAgain, expectList } = useSelection(lists, saved, product?.id);

  function toggle(list: FavouriteListLite) {
    const wasTicked = holds(selection, list);
    tick(list, !wasTicked);
    if (product) dispatch(toggleEvent(list, product.id, wasTicked));
  }

  async function save() {
    const favourites = selection;
    const productIds = products?.map(({ id }) => id) ?? [];
    const isSaved = multiple
      ? await succeeds(updateMultipleFavouriteWithProductsAction({ favourites, productIds }))
      : product && (await succeeds(updateMultipleFavouriteAction({ favourites, productId: product.id })));
    if (isSaved) startAgain();
  }

  function create(name: string) {
    dispatch(createFavouriteListAction(name));
    startAgain();
    expectList(name);
    addToModalQueue(ADD_TO_LIST_MODAL);
  }

  return (
    <>
      <AddToListModal
        visible={currentModal === ADD_TO_LIST_MODAL}
        favourites={lists}
        inclusiveLists={selection}
        disabled={lists.every((list) => holds(selection, list) === holds(saved, list))}
        onItemPress={toggle}
        onCreateListPress={() => addToModalQueue(CREATE_LIST_MODAL)}
        onSaveButtonPress={save}
        onClose={closeCurrentModal}
      />
      <CreateListModal
        visible={currentModal === CREATE_LIST_MODAL}
        title={t('favourites.label.createList')}
        buttonLabel={t('favourites.button.createList')}
        draft={unsavedName}
        backgroundOpacity={props.backgroundOpacity}
        onSubmit={create}
        onClose={closeCurrentModal}
      />
    </>
  );
}
