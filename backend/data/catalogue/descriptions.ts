import type { Language, Names, Product } from './types';

const BLURBS: Record<string, Names> = {
  'fresh-food': {
    en: 'Picked over and packed on the morning of delivery, and kept cool all the way to your kitchen.',
    th: 'คัดและแพ็กในเช้าวันจัดส่ง ควบคุมอุณหภูมิตลอดทางจนถึงครัวของคุณ',
  },
  'dairy-eggs-and-frozen': {
    en: 'The same taste and texture in every batch, in a size made for busy kitchens.',
    th: 'รสชาติและเนื้อสัมผัสสม่ำเสมอทุกล็อต ในขนาดที่เหมาะกับครัวมืออาชีพ',
  },
  'dry-groceries': {
    en: 'A store-cupboard staple that keeps well and holds the cost of each dish down.',
    th: 'วัตถุดิบคู่ครัว เก็บได้นาน ช่วยคุมต้นทุนต่อจาน',
  },
  snacks: {
    en: 'Sells quickly at the counter, in the minibar and at coffee breaks.',
    th: 'ขายง่าย เหมาะกับหน้าร้าน มินิบาร์ และช่วงพักเบรก',
  },
  drinks: {
    en: 'A steady seller for cafés, restaurants and hotels.',
    th: 'สินค้าขายดีสำหรับคาเฟ่ ร้านอาหาร และโรงแรม',
  },
  'alcoholic-drinks': {
    en: 'Sold only to businesses that hold a valid alcohol licence.',
    th: 'จำหน่ายเฉพาะผู้ประกอบการที่มีใบอนุญาตขายสุรา',
  },
  'shop-supplies': {
    en: 'Made for daily use in restaurants, hotels and shops.',
    th: 'ออกแบบมาสำหรับใช้งานทุกวันในร้านอาหาร โรงแรม และร้านค้า',
  },
  'kitchen-equipment': {
    en: 'Built for long shifts and easy to clean, with a one-year warranty.',
    th: 'แข็งแรง ทนต่อการใช้งานหนัก ทำความสะอาดง่าย รับประกัน 1 ปี',
  },
};

const LABELS = {
  en: {
    details: 'Details',
    brand: 'Brand',
    category: 'Category',
    weight: 'Weight',
    kg: 'kg',
    barcode: 'Barcode',
  },
  th: {
    details: 'รายละเอียด',
    brand: 'แบรนด์',
    category: 'หมวดหมู่',
    weight: 'น้ำหนัก',
    kg: 'กก.',
    barcode: 'บาร์โค้ด',
  },
};

const STORAGE = {
  frozen: {
    days: 180,
    en: 'Keep frozen at -18 °C. Do not freeze again once thawed.',
    th: 'เก็บที่อุณหภูมิ -18 °C ไม่ควรนำกลับไปแช่แข็งซ้ำหลังละลาย',
  },
  chilled: { days: 5, en: 'Keep chilled at 0 to 4 °C.', th: 'เก็บในตู้เย็นที่อุณหภูมิ 0 ถึง 4 °C' },
  weighed: {
    days: 7,
    en: 'Keep in a cool, airy place, out of the sun.',
    th: 'เก็บในที่เย็น อากาศถ่ายเท และพ้นแสงแดด',
  },
};

export const storageOf = ({ traits }: Product) => {
  const kind = (['frozen', 'chilled', 'weighed'] as const).find((trait) => traits.has(trait));
  return kind && STORAGE[kind];
};

/** The description of a product: plain text for fresh food, HTML for everything else. */
export function descriptionOf(product: Product, language: Language) {
  const labels = LABELS[language];
  const department = product.categories[0]?.slug ?? '';
  const blurb = BLURBS[department]?.[language] ?? '';
  const facts = [
    `${labels.brand}: ${product.brand.name[language]}`,
    `${labels.category}: ${product.categories.at(-1)?.title[language]}`,
    `${labels.weight}: ${product.packKg} ${labels.kg}`,
    `${labels.barcode}: ${product.barcode}`,
  ];
  if (department === 'fresh-food') return [blurb, ...facts].join('\n');
  const items = facts.map((fact) => `<li>${fact}</li>`).join('');
  return `<p><b>${product.name[language]}</b></p><p>${blurb}</p><p><b>${labels.details}</b></p><ul>${items}</ul>`;
}
