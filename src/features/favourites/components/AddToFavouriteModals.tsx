import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { useAppSelector } from '@/core/storeHooks';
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
  /** The lists that hold `product` now. */
  inclusiveLists: FavouriteListLite[];
  /** Saves `products` in place of `product`. */
  multiple?: boolean;
  products?: readonly { id: string }[];
  backgroundOpacity?: number;
};

const { ADD_TO_LIST_MODAL, CREATE_LIST_MODAL } = FavouriteModalId;
const holds = (lists: FavouriteListLite[], list: FavouriteListLite) => lists.some(({ id }) => id === list.id);

/** The ticks. They start again from `saved` when the lists or the subject change; a list just created is added. */
function useSelection(lists: FavouriteListLite[], saved: FavouriteListLite[], subject?: string) {
  const [state, setState] = useState({ lists, subject, selection: saved });
  const [pendingName, expectList] = useState<string>();
  const created = lists.find(({ name }) => name === pendingName);
  const choose = (selection: FavouriteListLite[]) => setState({ lists, subject, selection });

  if (state.lists !== lists || state.subject !== subject) choose(saved);
  else if (created) {
    if (!holds(state.selection, created)) choose([...state.selection, created]);
    expectList(undefined);
  }
  return { selection: state.selection, choose, expectList };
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

/** Both sheets of saving to lists. Only creating a list and "Save" reach the service. */
export function AddToFavouriteModals(props: Props) {
  const { multiple, products, currentModal, closeCurrentModal, addToModalQueue } = props;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const lists = useFavouriteLists();
  const unsavedName = useAppSelector(selectUnsavedListName);
  const product = multiple ? undefined : props.product;
  const saved = multiple ? [] : props.inclusiveLists;
  const { selection, choose, expectList } = useSelection(lists, saved, product?.id);

  function toggle(list: FavouriteListLite) {
    const wasTicked = holds(selection, list);
    choose(wasTicked ? selection.filter(({ id }) => id !== list.id) : [...selection, list]);
    if (product) dispatch(toggleEvent(list, product.id, wasTicked));
  }

  function save() {
    const favourites = selection;
    if (multiple && products)
      dispatch(
        updateMultipleFavouriteWithProductsAction({ favourites, productIds: products.map(({ id }) => id) }),
      );
    else if (product) dispatch(updateMultipleFavouriteAction({ favourites, productId: product.id }));
  }

  function create(name: string) {
    dispatch(createFavouriteListAction(name));
    expectList(name);
    addToModalQueue(ADD_TO_LIST_MODAL);
  }

  return (
    <>
      <AddToListModal
        visible={currentModal === ADD_TO_LIST_MODAL}
        favourites={lists}
        inclusiveLists={selection}
        disabled={selection.length === saved.length && selection.every((list) => holds(saved, list))}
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
