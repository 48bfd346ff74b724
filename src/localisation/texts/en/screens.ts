export const screens = {
  failed: 'This page could not be loaded. Please check your connection.',
  moreFailed: 'The rest could not be loaded.',
  retry: 'Try again',
  close: 'Close',
  names: {
    search: 'Search',
    scanner: 'Scan a barcode',
  },
};
