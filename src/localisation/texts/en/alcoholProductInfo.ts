export const alcoholProductInfo = {
  alcoholBannerTitle: 'Alcohol product',
  alcoholBannerText: 'Available to purchase only for business customers with verified alcohol license.',
  learnMore: 'Learn more',
};
