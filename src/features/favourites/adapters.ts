import type { FavouriteListLite } from './types';

type Named = { id: string; name: string };

/** Converts a list to `FavouriteListLite`, which contains only the ids of its products. */
abstract class LiteAdapter<Source extends Named> {
  constructor(readonly value: Source) {}

  abstract get shoppingListItems(): { id: string }[];

  adapt(): FavouriteListLite {
    return { id: this.value.id, name: this.value.name, shoppingListItems: this.shoppingListItems };
  }
}

export class FavouriteAdapter extends LiteAdapter<FavouriteListLite> {
  get shoppingListItems() {
    return this.value.shoppingListItems.map(({ id }) => ({ id }));
  }
}

export class FavouriteListWithProductIdsAdapter extends LiteAdapter<
  Named & { favoriteListItems: string[] | null }
> {
  get shoppingListItems() {
    return (this.value.favoriteListItems ?? []).map((id) => ({ id }));
  }
}

export class DefaultFavoriteListAdapter extends LiteAdapter<Named & { favoriteListItems: { id: string }[] }> {
  get shoppingListItems() {
    return this.value.favoriteListItems.map(({ id }) => ({ id }));
  }
}
