import { Product } from './product/Product';
import { ShopClients } from './ShopClients';
import { Search } from './search/Search';
import type { ShopOptions } from './types';

const mergeShopOptions = (given: Partial<ShopOptions> = {}): ShopOptions => ({
  allowAlcohol: given.allowAlcohol ?? false,
  enableSellInPiece: given.enableSellInPiece ?? false,
  enableExpressDelivery: given.enableExpressDelivery ?? false,
  enableBrandDetails: given.enableBrandDetails ?? false,
  enable1PX: given.enable1PX ?? false,
});

/** The library's services, each built at its first use. */
export class Shop extends ShopClients {
  readonly shopOptions = mergeShopOptions(this.config.shopOptions);

  get product() {
    return this.once(
      'product',
      () => new Product(this.shopifyClient, this.productServiceApiClient, this.shopOptions),
    );
  }

  get search() {
    return this.once('search', () => new Search(this.searchServiceApiClient, this.shopOptions));
  }
}
