export type Language = 'en' | 'th';
export type Names = Record<Language, string>;

export type Category = {
  id: string;
  /** The path from the top, with "/" between levels. */
  slug: string;
  title: Names;
  children: Category[];
};

export type Brand = { handle: string; name: Names; colour: string };

export const TRAITS = [
  'weighed', // sold by weight: the price is that of one pack of `packKg`
  'piece', // weighed, but also sold by the piece
  'ultrafresh',
  'chilled',
  'frozen',
  'bulky',
  'alcohol',
  'preorder',
  'soldout',
  'scarce', // a few are left
  'withdrawn', // no longer sold: known by its id, found in no list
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
  /** Absent where the goods lie in the retailer's stores. */
  storeCode?: string;
  shippingPrice: number;
  /** Set where the retailer's own lorries deliver for the seller. */
  carrier?: 'Tovak_Fleet';
};

export type Product = {
  id: string;
  variantId: string;
  sku: string;
  barcode: string;
  brand: Brand;
  /** Without brand and size. */
  name: Names;
  title: Names;
  /** What one unit holds, such as "600 ml"; empty for equipment. */
  content: string;
  /** Units in a pack. */
  units: number;
  packKg: number;
  price: number;
  originPrice: number;
  /** From `quantity` packs (kilograms, if weighed) one pack costs `price`. */
  tiers: { quantity: number; price: number }[];
  /** From the top level down. */
  categories: Category[];
  seller?: Seller;
  look: { shape: string; colour: string };
  traits: ReadonlySet<Trait>;
};
