import { products } from '../data/catalogue/products';
import type { Product } from '../data/catalogue/types';
import type { ProductView } from './addresses';
import { equipment } from './equipment';
import { motifOf } from './motifs';
import { packs } from './packs';
import {
  type Box,
  box,
  flat,
  INK,
  isPale,
  line,
  linesOf,
  longestOf,
  oval,
  placed,
  shadow,
  svg,
  text,
  tint,
  WHITE,
} from './paint';
import { produce } from './produce';

const SIDE = 400;
const CARDBOARD = '#CFA56E';
/** Products with these shapes are drawn on trays, even if the pack is heavy. Other heavy fresh products are drawn in crates. */
const TRAYS = new Set(['meat', 'mince', 'fish', 'prawn', 'eggs']);
const drawings = { ...packs, ...produce, ...equipment };

/** A product's label: the brand, a drawing of what is inside, and the product's name. */
function labelOf({ brand, name, look }: Product, [x, y, width, height]: Box, isSticker = false) {
  const middle = x + width / 2;
  const band = Math.min(height * 0.22, width * 0.24);
  const motif = isSticker ? '' : motifOf(name.en);
  const picture = motif && Math.min(height * 0.5, width * 0.74);
  const rest = height - band - Number(picture);
  // Removes endings such as "for Restaurants" and "in Brine" from the name, to save space.
  const lines = linesOf(name.en.replace(/ (for|in) .*/, ''));
  const size = Math.min(
    (rest * 0.9) / (lines.length + 0.4),
    (width - 10) / (longestOf(lines) * 0.54),
    height * 0.2,
  );
  const centre = y + height - rest / 2;
  const ink = isSticker || isPale(look.colour) ? INK : WHITE;
  return (
    (isSticker ? flat(box([x, y, width, height], 6), WHITE) : '') +
    flat(box([x + 4, y + 4, width - 8, band - 4], band * 0.4), isSticker ? brand.colour : WHITE) +
    text(brand.name.en, middle, y + band * 0.75, band * 0.6, isSticker ? WHITE : brand.colour, width - 24) +
    (picture &&
      flat(oval(middle, y + band + picture * 0.54, picture * 0.46), '#FFF9EC') +
        placed(motif, middle, y + band + picture * 0.54, picture * 0.0084)) +
    lines
      .map((words, index) =>
        text(words, middle, centre + size * (0.36 + 1.04 * (index - (lines.length - 1) / 2)), size, ink),
      )
      .join('')
  );
}

/** A label without text, for small pictures in which text would be too small to read. */
function signOf({ name }: Product, [x, y, width, height]: Box, isSticker = false) {
  const motif = isSticker ? '' : motifOf(name.en);
  const side = Math.min(width, height) * 0.94;
  const sign = flat(oval(0, 0, 57), '#FFF9EC') + motif;
  return motif && placed(sign, x + width / 2, y + height / 2, side / 114);
}

/** Draws a product without a background in an area of 400 by 400. */
export function drawProduct(product: Product, print = labelOf) {
  const drawing = drawings[product.look.shape];
  if (!drawing) throw new Error(`Nothing draws a "${product.look.shape}"`);
  return drawing({
    colour: product.look.colour,
    accent: product.brand.colour,
    label: (area, isSticker) => print(product, area, isSticker),
  });
}

const scaled = (content: string, scale: number, shift = 0, ground = 350) =>
  placed(content, 200 * (1 - scale) + shift, ground - 350 * scale, scale);

const backdrop = (colour: string) => flat(box([0, 0, SIDE, SIDE]), colour);

const CRATE_KG = 3;
const WOOD = '#D7A566';

const crate = (content: string) =>
  shadow(178) +
  flat(box([44, 214, 312, 60], 4), tint(WOOD, -0.45)) +
  scaled(content, 0.86, 0, 322) +
  [256, 288, 320]
    .map((y) => flat(box([40, y, 320, 28], 4), WOOD) + line(`M56 ${y + 9}h288`, tint(WOOD, 0.3), 2))
    .join('') +
  flat(box([40, 214, 22, 136], 4) + box([338, 214, 22, 136], 4), tint(WOOD, -0.14));

const isLoose = ({ look, packKg }: Product) =>
  look.shape in produce && !TRAYS.has(look.shape) && packKg >= CRATE_KG;

/** The scale at which a product is drawn. If the product is sold in several sizes, the smaller sizes are drawn smaller. */
function sizeOf(product: Product) {
  const { brand, name, units } = product;
  const sizes = products
    .filter((each) => each.brand === brand && each.name.en === name.en && each.units === units)
    .filter((each) => isLoose(each) === isLoose(product))
    .sort((one, other) => one.packKg - other.packKg);
  return Math.max(0.8, 1 - 0.1 * (sizes.length - 1 - sizes.indexOf(product)));
}

function front(product: Product) {
  const one = drawProduct(product);
  const size = sizeOf(product);
  if (isLoose(product)) return backdrop(WHITE) + scaled(crate(one), size);
  if (product.units === 1) return backdrop(WHITE) + scaled(one, size);
  const count =
    flat(oval(334, 318, 38), product.brand.colour) + text(`×${product.units}`, 334, 328, 28, WHITE);
  return backdrop(WHITE) + scaled(scaled(one, 0.8, -84, 336) + scaled(one, 0.8, 84, 336) + one, size) + count;
}

const close = (product: Product) =>
  backdrop(tint(product.look.colour, 0.82)) +
  flat(oval(200, 200, 170), tint(product.look.colour, 0.66)) +
  scaled(drawProduct(product), 1.1, 0, 372);

const shippingCase = (product: Product) =>
  backdrop(WHITE) +
  shadow(190) +
  flat('M292 170l64-40v184l-64 36z', tint(CARDBOARD, -0.2)) +
  flat('M44 170l72-40h240l-64 40z', tint(CARDBOARD, 0.22)) +
  flat(box([44, 170, 248, 180]), CARDBOARD) +
  line('M84 150h238v44', tint(CARDBOARD, 0.5), 10) +
  labelOf(product, [62, 198, 136, 124], true) +
  line('M228 322v-36l-9 11m9-11l9 11M260 322v-36l-9 11m9-11l9 11', tint(CARDBOARD, -0.5), 4);

const views = { front, close, case: shippingCase };

export const packshot = (product: Product, view: ProductView) => svg(SIDE, SIDE, views[view](product));

/**
 * The picture of a category: two different products on a disc. The disc has the same size as the round shortcuts, which the app
 * shows next to the categories.
 */
export function categoryPicture(products: Product[]) {
  const [first] = products;
  if (!first) return undefined;
  const others = products.filter(({ look }) => look.shape !== first.look.shape);
  const other = others[Math.floor(others.length * 0.6)];
  return svg(
    SIDE,
    SIDE,
    flat(oval(200, 200, 200), tint(first.look.colour, 0.82)) +
      (other
        ? scaled(drawProduct(other, signOf), 0.68, 76, 308) +
          scaled(drawProduct(first, signOf), 0.82, -40, 350)
        : scaled(drawProduct(first, signOf), 0.9, 0, 366)),
  );
}
