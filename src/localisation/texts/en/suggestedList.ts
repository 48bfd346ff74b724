/**
 * English text for the suggested order entry and its My store shortcut.
 */
export const suggestedList = {
  entranceName: 'Suggested Order for QRTN',
  shopNow: 'Shop now',
  iconEntranceName: 'My store',
  iconToolTip: 'Welcome! Tap on My store to view exclusive menus for your store.',
};
