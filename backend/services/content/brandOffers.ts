import { type Collection, collections, productsOfCollection } from '../../data/catalogue/collections';
import { dayAhead, POINTS_TERMS } from '../../data/loyalty/promotions';
import { brandLogoUrl } from '../../pictures/addresses';
import { brandsOf, collectionTarget, imageFormats, type Reader } from './sections';

function pitchOf({ targetType, targetValue }: NonNullable<Collection['reward']>) {
  const figure = targetValue.toLocaleString('en-US');
  return targetType === 'UNIT'
    ? { en: `When you buy ${figure} packs`, th: `ซื้อครบ ${figure} ชิ้น รับพอยท์เพิ่ม` }
    : { en: `When you spend ${figure} ฿`, th: `ซื้อครบ ${figure} ฿ รับพอยท์เพิ่ม` };
}

/** An offer for each brand in each points promotion, including offers that have ended. */
export const brandOffers = (reader: Reader) =>
  collections.flatMap((collection) => {
    const { id, reward } = collection;
    if (!reward) return [];
    const { language, origin } = reader;
    const terms = POINTS_TERMS[language].split('\n').map((term) => `<li>${term}</li>`);
    return brandsOf(productsOfCollection(id), reader).map((brand) => ({
      brandName: brand.name[language],
      bgColor: brand.colour,
      logo: brandLogoUrl(brand, origin),
      logoFormat: imageFormats(brandLogoUrl(brand, origin)),
      points: String(reward.points),
      shortDescription: pitchOf(reward)[language],
      startDate: dayAhead(-3),
      endDate: dayAhead(reward.isUsedUp ? -1 : 14),
      terms: `<ul>${terms.join('')}</ul>`,
      target: { ...collectionTarget(collection, reader), targetId: id },
    }));
  });
