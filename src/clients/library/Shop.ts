import { Favourites } from './favourites/Favourites';
import { PageStructure } from './pageStructure/PageStructure';
import { Product } from './product/Product';
import { Recommendations } from './recommendations/Recommendations';
import { ShopClients } from './ShopClients';
import { Stores } from './stores/Stores';
import { TovakUser } from './tovakUser/TovakUser';
import type { ShopOptions } from './types';

const mergeShopOptions = (given: Partial<ShopOptions> = {}): ShopOptions => ({
  allowAlcohol: given.allowAlcohol ?? false,
  enableSellInPiece: given.enableSellInPiece ?? false,
  enableExpressDelivery: given.enableExpressDelivery ?? false,
  enableBrandDetails: given.enableBrandDetails ?? false,
  enable1PX: given.enable1PX ?? false,
});

/** The services of the client library. Each is created on first use. */
export class Shop extends ShopClients {
  readonly shopOptions = mergeShopOptions(this.config.shopOptions);

  get product() {
    return this.once(
      'product',
      () => new Product(this.shopifyClient, this.productServiceApiClient, this.shopOptions),
    );
  }

  get recommendations() {
    return this.once(
      'recommendations',
      () => new Recommendations(this.catalogDataServiceClient, this.directRecommendationsServiceApiClient),
    );
  }

  get stores() {
    return this.once(
      'stores',
      () =>
        new Stores(this.catalogDataServiceClient, this.tovakUserServiceClient, this.locationServiceClient),
    );
  }

  get pageStructure() {
    return this.once(
      'pageStructure',
      () =>
        new PageStructure(
          this.config.shopOptions,
          this.config.consumerMetadata,
          this.productServiceApiClient,
          this.productServiceRestApiCient,
          this.productServiceRestApiClientV2,
          this.recommendations,
        ),
    );
  }

  get tovakUser() {
    return this.once('tovakUser', () => new TovakUser(this.tovakUserServiceClient));
  }

  get favourites() {
    return this.once('favourites', () => new Favourites(this.catalogDataServiceClient));
  }
}
