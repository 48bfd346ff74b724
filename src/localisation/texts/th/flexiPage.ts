export const flexiPage = {
  shareMessage: 'ดู {{brandTitle}} บนโทวักคอร์',
  noProduct: 'ไม่มีสินค้าในขณะนี้',
};
