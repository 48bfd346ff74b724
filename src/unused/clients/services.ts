// Unused. The app uses only the services in `clients/library/Shop`.
import type { Shop } from '@/clients/library/Shop';
import { Address } from './address/Address';
import { Banner } from './banner/Banner';
import { Basket } from './basket/Basket';
import { Category } from './category/Category';
import { Customer } from './customer/Customer';
import { Search } from './search/Search';
import { StaticPage } from './staticPage/StaticPage';

export const servicesOf = (shop: Shop) => ({
  address: new Address(shop.shopifyClient),
  banner: new Banner(shop.shopifyClient, shop.productServiceApiClient),
  basket: new Basket(shop.catalogDataServiceClient),
  category: new Category(shop.catalogDataServiceClient),
  customer: new Customer(shop.shopifyClient),
  search: new Search(shop.searchServiceApiClient, shop.shopOptions),
  staticPage: new StaticPage(shop.productServiceApiClient),
});
