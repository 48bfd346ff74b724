import { readFileSync } from 'node:fs';
import { products } from '../data/catalogue/products';
import type { Brand, Language, Product } from '../data/catalogue/types';
import type { Campaign } from '../data/content/campaigns';
import { drawProduct } from './packshot';
import { box, flat, INK, oval, placed, svg, text, tint, WHITE } from './paint';

type Layout = {
  size: [width: number, height: number];
  /** The middle of the headline's base line, its size and the room that it has. */
  words: [x: number, y: number, size: number, width: number];
  /** The point on which the front product stands. */
  goods: [x: number, y: number, scale: number];
  hasButton?: boolean;
  /** Dark words on a pale ground. */
  isLight?: boolean;
};

const layouts = {
  // The home page's header floats over the upper third, and its letters are dark.
  hero: {
    size: [1253, 962],
    words: [365, 520, 70, 545],
    goods: [925, 790, 1.06],
    hasButton: true,
    isLight: true,
  },
  // The head of a page, which leads nowhere.
  top: { size: [1253, 962], words: [345, 560, 72, 560], goods: [925, 790, 1.12] },
  wide: { size: [1074, 432], words: [295, 170, 58, 530], goods: [805, 375, 0.92], hasButton: true },
  poster: { size: [1074, 430], words: [295, 210, 60, 500], goods: [805, 375, 0.92] },
  strip: { size: [1074, 360], words: [310, 170, 60, 550], goods: [825, 315, 0.8] },
  // Over a carousel, from edge to edge.
  header: { size: [1072, 400], words: [305, 160, 60, 530], goods: [815, 350, 0.86], hasButton: true },
  tile: { size: [560, 560], words: [280, 96, 54, 490], goods: [280, 520, 0.88] },
} satisfies Record<string, Layout>;

export type BannerFormat = keyof typeof layouts;
export const bannerFormats = Object.keys(layouts) as BannerFormat[];

const SHOP_NOW = { en: 'Shop now', th: 'ช้อปเลย' };
const YELLOW = '#FFCF00';

const THAI_FONT = '@expo-google-fonts/noto-sans-thai/700Bold/NotoSansThai_700Bold.ttf';

/** A picture can't load fonts, and a computer may have no Thai one. */
export const embeddedThaiFont = () =>
  `<style>@font-face{font-family:Thai;font-weight:700;font-display:swap;unicode-range:U+20,U+E00-E7F;src:url(data:font/ttf;base64,${readFileSync(require.resolve(THAI_FONT), 'base64')})}` +
  'text{font-family:Thai,Helvetica,Arial,sans-serif}</style>';

function standing(name: string | undefined, x: number, scale: number) {
  const product = products.find((candidate) => candidate.name.en === name);
  if (!product) throw new Error(`No product is called "${name}"`);
  return placed(drawProduct(product), x - 200 * scale, -350 * scale, scale);
}

const display = ({ shown: [front, left, right], colour }: Pick<Campaign, 'shown' | 'colour'>) =>
  flat(oval(0, -130, 255), tint(colour, 0.14)) +
  flat(oval(0, -130, 205), tint(colour, 0.8)) +
  flat(oval(0, -4, 255, 34), tint(colour, 0.92)) +
  standing(left, -132, 0.78) +
  standing(right, 132, 0.78) +
  placed(standing(front, 0, 0.92), 0, 12);

const button = (label: string, x: number, y: number, size: number, colour: string) =>
  flat(box([x - size * 2.2, y, size * 4.4, size * 1.3], size * 0.65), YELLOW) +
  text(label, x, y + size * 0.85, size * 0.58, colour);

export const paleGround = ({ colour }: Campaign) => tint(colour, 0.87);

export function drawBanner(campaign: Campaign, format: BannerFormat, language: Language) {
  const {
    size: [width, height],
    words: [x, y, size, room],
    goods,
    hasButton,
    isLight,
  }: Layout = layouts[format];
  const { colour, headline, line } = campaign;
  const ground = isLight
    ? flat(box([0, 0, width, height]), paleGround(campaign)) +
      flat(oval(width * 0.86, height * 0.92, width * 0.46), tint(colour, 0.74)) +
      flat(oval(width * 0.86, height * 0.98, width * 0.38), colour) +
      flat(oval(0, height, width * 0.16), tint(colour, 0.78))
    : flat(box([0, 0, width, height]), colour) + flat(oval(0, height, width * 0.2), tint(colour, -0.12));
  const [ink, softInk] = isLight ? [tint(colour, -0.15), INK] : [WHITE, tint(colour, 0.85)];
  return svg(
    width,
    height,
    (language === 'th' ? embeddedThaiFont() : '') +
      ground +
      placed(display(campaign), ...goods) +
      text(headline[language], x, y, size, ink, room * 1.1) +
      text(line[language], x, y + size * 0.95, size * 0.56, softInk, room * 1.1) +
      (hasButton
        ? button((campaign.button ?? SHOP_NOW)[language], x, y + size * 1.6, size, tint(colour, -0.6))
        : ''),
  );
}

/** Without words: the app writes the brand's name on its left half. */
export function drawBrandBanner(brand: Brand) {
  const { colour } = brand;
  const goods = products.filter((product) => product.brand === brand);
  const kinds = [...new Map(goods.map((product) => [product.look.shape, product])).values()];
  const shown = [0, 1, 2].map((place) => (kinds[place] ?? goods[place % goods.length])?.name.en ?? '');
  return svg(
    1074,
    340,
    flat(box([0, 0, 1074, 340]), colour) +
      flat(oval(0, 340, 215), tint(colour, -0.12)) +
      placed(display({ shown, colour }), 860, 300, 0.74),
  );
}

/** The front product alone, on a pale square. */
export const drawThumbnail = ({ shown: [front], colour }: Pick<Campaign, 'shown' | 'colour'>) =>
  svg(400, 400, flat(box([0, 0, 400, 400]), tint(colour, 0.87)) + placed(standing(front, 200, 0.92), 0, 345));

/** A product without a ground, for a coloured tile. */
export const drawCutOut = (product: Product) => svg(400, 400, drawProduct(product));
export const cutOutUrl = ({ id }: Product, origin: string) => `${origin}/pictures/cut-outs/${id}.svg`;

export const brandBannerUrl = ({ handle }: Brand, origin: string) =>
  `${origin}/pictures/brand-banners/${handle}.svg`;

export const bannerUrl = (campaign: string, format: BannerFormat, language: Language, origin: string) =>
  `${origin}/pictures/banners/${language}/${campaign}/${format}.svg`;
