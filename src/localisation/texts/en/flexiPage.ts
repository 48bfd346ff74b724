export const flexiPage = {
  shareMessage: 'Check out {{brandTitle}} on TovakQor',
  noProduct: 'No products available',
};
