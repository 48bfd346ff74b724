export const favourites = {
  title: 'Favourite List',
  label: {
    noLists: 'You have no lists yet',
    addProductToList: 'Add product to list',
    noItems: 'No items in this list yet',
    createList: 'Create new list',
    renameList: 'Rename list',
    listName: 'List name',
    unableToDeleteList: 'Deleting the list is not possible right now',
  },
  message: {
    loginRequired: 'In order to see your lists, please login.',
    listsEmpty:
      'Start planning your future orders: As you search, tap the heart icon to save a product you like to your list.',
    noItemInList: 'Tap the heart icon to save a product you like to your list.',
    listsUpdated: 'Item’s lists were updated',
    listCreated: '"{{listName}}" list was created!',
    listUpdated: 'List updated!',
    listRemoved: 'List {{listName}} was deleted',
    listGone: 'This list no longer exists',
    deleteListItemModalTitle: 'Delete the list item',
    deleteListItemModalDescription: 'Are you sure you want to remove the {{productName}} from list?',
    listItemRemoved: 'The item was removed from the list',
    deleteListModalTitle: 'Delete the list',
    deleteListModalMessage: 'Are you sure you want to delete "{{ listName }}" list?',
    maxCharacters: '50 characters maximum',
    unableToDeleteListMsg:
      'Due to technical difficulties we are not able to delete your list. Please try again later.',
    favouriteHistoryMigration:
      'We Migrated your favourite lists, from TovakClick successfully, These items are available in TovakQor',
  },
  button: {
    addNewList: 'Add new list',
    deleteListItem: 'Delete item',
    deleteList: 'Delete List',
    createList: 'Create list',
    addAllToBasket: 'Add all to Basket',
  },
};
