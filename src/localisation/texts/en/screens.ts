export const screens = {
  comingSoon: 'Coming soon. We are getting this page ready.',
  failed: 'This page could not be loaded. Please check your connection.',
  moreFailed: 'The rest could not be loaded.',
  retry: 'Try again',
  close: 'Close',
  names: {
    home: 'Everything for your business',
    categories: 'Categories',
    product: 'Product details',
    search: 'Search',
    scanner: 'Scan a barcode',
    recommendations: 'Recommended for you',
    offers: 'Offers',
    campaigns: 'Campaigns',
    page: 'Web page',
    videos: 'Videos',
  },
};
