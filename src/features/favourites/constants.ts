export const FAVOURITE_NAME_CHARACTER_LIMIT = 50;
export const FAVOURITE_MAX_PRODUCTS_LIMIT = 1000;
export const FAVOURITE_MIN_PRODUCTS_LIMIT = 1;

export enum FavouriteModalId {
  ADD_TO_LIST_MODAL = 'add_to_list_modal',
  CREATE_LIST_MODAL = 'create_list_modal',
}
