export type Language = 'en' | 'th';
export type Names = Record<Language, string>;

export type Category = {
  id: string;
  /** The names of all levels down to this category, joined by "/". */
  slug: string;
  title: Names;
  children: Category[];
};

export type Brand = { handle: string; name: Names; colour: string };

export const TRAITS = [
  'weighed', // sold by weight: `price` is the price of one pack of `packKg` kilograms
  'piece', // sold by weight, but also by the piece
  'ultrafresh',
  'chilled',
  'frozen',
  'bulky',
  'alcohol',
  'preorder',
  'soldout',
  'scarce', // only a few are in stock
  'withdrawn', // no longer sold: no list contains it, but its id is still known
  'instalments',
  'interestfree',
  'upcharge',
  'new',
  'best',
  'sponsored',
] as const;

export type Trait = (typeof TRAITS)[number];

export type Seller = {
  shopId: number;
  shopName: string;
  marketplaceType: 'Consignment' | 'Dropship_FBM';
  /** The seller's own store. Absent if the seller's goods are in the retailer's stores. */
  storeCode?: string;
  shippingPrice: number;
  /** Set if the retailer's own lorries deliver the seller's goods. */
  carrier?: 'Tovak_Fleet';
};

export type Product = {
  id: string;
  variantId: string;
  sku: string;
  barcode: string;
  brand: Brand;
  /** The name without the brand and the size. */
  name: Names;
  title: Names;
  /** The content of one unit, such as "600 ml". Empty for equipment. */
  content: string;
  /** The number of units in a pack. */
  units: number;
  packKg: number;
  price: number;
  originPrice: number;
  /** Lower prices for larger quantities: from `quantity` packs (or kilograms, if sold by weight), one pack costs `price`. */
  tiers: { quantity: number; price: number }[];
  /** The product's categories, from the top level down to the lowest. */
  categories: Category[];
  seller?: Seller;
  look: { shape: string; colour: string };
  traits: ReadonlySet<Trait>;
};
