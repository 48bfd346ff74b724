// Unused. Instead, `findBasketDropshipItemsByShopName` and the functions beside it select the products of a seller.
import { isSoldBy, type Lines, where } from '@/features/basket/basketUtils/filters';

export const findBasketItemsByShopName = (lines: Lines, shopName: string) =>
  where((product) => isSoldBy(product, shopName))(lines);

export const findBasketItemsByShopNameAndMarketplaceType = (
  lines: Lines,
  marketplaceType: string | null,
  shopName: string,
) =>
  where(
    (product) => product.sellerDetails?.marketplaceType === marketplaceType && isSoldBy(product, shopName),
  )(lines);

export const filteredBasketItems = where(({ totalInventory }) => totalInventory > 0);
