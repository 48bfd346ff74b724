/**
 * English text for the message history: its header, the empty state, the filter names and the
 * buttons.
 */
export const notification = {
  notificationsHistoryScreenHeaderTitle: 'Messages',
  message: {
    noNotifications: 'It’s empty here',
    comeBackLater: 'Come back later to see more promotions and messages',
  },
  button: {
    backToShopping: 'Back to shopping',
    delete: 'Delete',
  },
  label: {
    all: 'All',
    alerts: 'Alerts',
    promotions: 'Promotions',
  },
};
