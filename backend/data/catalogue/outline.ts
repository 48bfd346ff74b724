import { brandsByKey, sellersByBrandKey } from './brands';
import { type Category, type Names, type Product, TRAITS, type Trait } from './types';

// The texts in `food.ts` and `supplies.ts` describe the catalogue in this format:
// - Headings name the three levels of categories: "# English | Thai".
// - Below the third level, each line is: brand | English name | Thai name | shape and colour of the picture | offers | traits
// - Each offer is a product: "600 ml x 12=49<55" means 12 units of 600 ml for 49 baht, reduced from 55 baht.
// The position determines the ids: category 121 contains the products 12101, 12102 and so on. Add new entries at the end of a
// list, so that existing ids do not change.

const THAI_UNITS: Record<string, string> = {
  g: 'กรัม',
  kg: 'กก.',
  ml: 'มล.',
  L: 'ลิตร',
  cm: 'ซม.',
  m: 'เมตร',
  pcs: 'ชิ้น',
  rolls: 'ม้วน',
};
const KG_PER_UNIT: Record<string, number> = { g: 0.001, kg: 1, ml: 0.001, L: 1, pcs: 0.01, rolls: 0.1 };
const OFFER = /^(?:([\d.]+) (\w+))?(?: x (\d+))?=(\d+)(?:<(\d+))?$/;

const cellsOf = (line: string) => line.split('|').map((cell) => cell.trim());
const slugOf = (title: string) => title.toLowerCase().replace(/\W+/g, '-');

/** An EAN-13 barcode that begins with 200. Shops may use this range for their own barcodes. */
function barcodeOf(id: string) {
  const digits = `200${id.padStart(9, '0')}`;
  const sum = [...digits].reduce((total, digit, index) => total + Number(digit) * (index % 2 ? 3 : 1), 0);
  return digits + ((10 - (sum % 10)) % 10);
}

/** The lower prices for larger quantities. Only some everyday products have them. */
function tiersOf({ id, price, traits, packKg, seller }: Omit<Product, 'tiers'>): Product['tiers'] {
  const isEveryday = price < 1000 && !seller && !traits.has('alcohol');
  if (!isEveryday || traits.has('upcharge') || (!traits.has('best') && Number(id) % 2 === 0)) return [];
  const step = traits.has('weighed') ? packKg : 1;
  const quantities = price < 100 ? [6, 12] : traits.has('best') ? [3, 6, 12] : [4];
  return quantities.map((packs, index) => ({
    quantity: packs * step,
    price: Math.floor(price * (1 - 0.03 * (index + 1)) * 4) / 4,
  }));
}

function traitsOf(cell: string) {
  const traits = cell.split(' ').filter(Boolean) as Trait[];
  const unknown = traits.find((trait) => !TRAITS.includes(trait));
  if (unknown) throw new Error(`Unknown trait "${unknown}"`);
  return new Set(traits);
}

function productOf(id: string, cells: string[], offer: string, categories: Category[]): Product {
  const [brandKey = '', en = '', th = '', look = '', , traitCell = ''] = cells;
  const [matched, amount, unit = '', units = '1', price, originPrice = price] = offer.match(OFFER) ?? [];
  const brand = brandsByKey[brandKey];
  if (!matched || !brand) throw new Error(`Unreadable product "${cells.join(' | ')}"`);

  const [shape = '', colour = ''] = look.split(' ');
  const title = (language: keyof Names, name: string, unitWord = unit) =>
    [brand.name[language], name, amount, unitWord, units !== '1' && `x ${units}`].filter(Boolean).join(' ');
  const traits = traitsOf(traitCell);
  // Estimates the weight of kitchen equipment from the price, because the litres in a name are the capacity and not the weight.
  const isEquipment = categories[0]?.slug === 'kitchen-equipment';
  const contentKg = Number(amount) * (KG_PER_UNIT[unit] ?? 0) * Number(units);
  const product = {
    id,
    variantId: `40${id}`,
    sku: `8${id}`,
    barcode: barcodeOf(id),
    brand,
    name: { en, th },
    title: { en: title('en', en), th: title('th', th, THAI_UNITS[unit]) },
    content: amount ? `${amount} ${unit}` : '',
    units: Number(units),
    packKg: isEquipment ? Math.ceil(Number(price) / 350) : Math.round(contentKg * 100) / 100 || 1,
    price: Number(price),
    originPrice: Number(originPrice),
    categories,
    seller: sellersByBrandKey[brandKey],
    look: { shape, colour },
    traits,
  };
  return { ...product, tiers: tiersOf(product) };
}

function addCategory(siblings: Category[], ancestors: Category[], [en = '', th = '']: string[]) {
  const parent = ancestors.at(-1);
  const id = Number(parent?.id ?? 0) + (siblings.length + 1) * 10 ** (2 - ancestors.length);
  const slug = parent ? `${parent.slug}/${slugOf(en)}` : slugOf(en);
  const category: Category = { id: String(id), slug, title: { en, th }, children: [] };
  siblings.push(category);
  return category;
}

export function readOutline(outline: string) {
  const categoryTree: Category[] = [];
  const products: Product[] = [];
  let path: Category[] = [];
  let lastId = 0;

  for (const line of outline.split('\n').filter(Boolean)) {
    const level = line.match(/^#*/)?.[0].length ?? 0;
    const cells = cellsOf(line.slice(level));
    if (level > 0) {
      const ancestors = path.slice(0, level - 1);
      const category = addCategory(ancestors.at(-1)?.children ?? categoryTree, ancestors, cells);
      path = [...ancestors, category];
      lastId = Number(category.id) * 100;
    } else {
      for (const offer of cells[4]?.split(', ') ?? [])
        products.push(productOf(String(++lastId), cells, offer, path));
    }
  }
  return { categoryTree, products };
}
