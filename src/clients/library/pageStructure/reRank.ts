import type { CollectionRecommendations, RankingEntry } from '../recommendations/Recommendations';
import {
  FlexiPageComponents,
  type FlexiPageStructureModel,
  type FlexiPageStructureWithTitleModel,
  PartnerLogoTargetType,
} from './contracts';
import type { TopbannerModel } from './models';

const { CAROUSEL, TOP_BANNERS, IN_BETWEEN_BANNERS } = FlexiPageComponents;

type CarouselSection = FlexiPageStructureModel<FlexiPageComponents.CAROUSEL>;

function rankedKeys(keys: string[], kind: 'carousel' | 'banner') {
  const twice = keys.find((key, index) => keys.indexOf(key) !== index);
  if (twice !== undefined)
    throw new Error(`Duplicate collectionId ${twice} found in ${kind} recommendations`);
  return keys;
}

/** Returns the ranked items in the order of the ranking, then the other items in their original order. */
const inRankedOrder = <Item>(keys: string[], items: Map<string, Item>) =>
  [...new Set([...keys, ...items.keys()])].flatMap((key) => items.get(key) ?? []);

function bannerKey({ target }: TopbannerModel) {
  if (target.collectionId) return `Coll_${target.collectionId}`;
  if (target.categoryId) return `Cat_${target.categoryId}`;
  if (target.pageHandle && target.targetType === PartnerLogoTargetType.FlexiPage)
    return `FLEXI_PAGE_${target.pageHandle}`;
  return undefined;
}

/** Sorts the banners that lead to a collection, a category or a flexi page. The other banners keep their places. */
export function reRankBanners(ranking: RankingEntry[] | undefined, banners: TopbannerModel[]) {
  if (!ranking) return banners;
  const keys = rankedKeys(
    ranking.map(({ collectionId }) => collectionId),
    'banner',
  );
  const keyed = new Map<string, TopbannerModel>();
  for (const banner of banners) {
    const key = bannerKey(banner);
    if (!key) continue;
    if (keyed.has(key)) throw new Error(`Duplicate collectionId ${key} found, banner: ${banner.name}`);
    keyed.set(key, banner);
  }
  const queue = inRankedOrder(keys, keyed);
  return banners.map((banner) => (bannerKey(banner) ? (queue.shift() ?? banner) : banner));
}

/**
 * Returns a map of the carousels, with their collection ids as keys. Also stores each carousel's index in `position`, for
 * analytics.
 */
function carouselsByCollection(sections: FlexiPageStructureModel[]) {
  const carousels = new Map<string, CarouselSection>();
  for (const [index, section] of sections.entries()) {
    if (section.component !== CAROUSEL) continue;
    section.data.position ||= index;
    if (!section.data.collectionId) continue;
    const key = String(section.data.collectionId);
    if (carousels.has(key))
      throw new Error(`Duplicate collectionId ${key} found, carousel: ${section.data.title}`);
    carousels.set(key, section);
  }
  return carousels;
}

const isProductList = (section: FlexiPageStructureModel) =>
  section.component === CAROUSEL && section.data.type === 'PRODUCT_LIST';
const withoutPrefix = ({ collectionId }: RankingEntry) => collectionId.slice(collectionId.indexOf('_') + 1);

/** Returns a ranking that matches the order of the displayed sections. */
function rankingShown(components: readonly FlexiPageStructureModel[]): CollectionRecommendations {
  const idsOf = (keys: (string | undefined)[]) =>
    keys.flatMap((collectionId) => (collectionId ? { collectionId } : []));
  const lists = components.filter(isProductList) as CarouselSection[];
  const collectionRankings = idsOf(
    lists.map(({ data }) => (data.collectionId ? `Coll_${data.collectionId}` : undefined)),
  );
  const ofBanners = components.flatMap((section) =>
    section.component === TOP_BANNERS || section.component === IN_BETWEEN_BANNERS
      ? {
          collectionType: `${section.component}_${section.id}`,
          collectionRankings: idsOf(section.data.map(bannerKey)),
        }
      : [],
  );
  return { rankings: [{ collectionType: CAROUSEL, collectionRankings }, ...ofBanners] };
}

/**
 * Sorts the product lists of a page, and the banners within each banner section, by their ranking. Removes product lists
 * without a collection. Changes some sections of `page` in place.
 */
export function reRankCollections(
  { rankings }: CollectionRecommendations,
  page: FlexiPageStructureWithTitleModel,
): FlexiPageStructureWithTitleModel {
  const rankingOf = new Map(rankings.map((ranking) => [ranking.collectionType, ranking.collectionRankings]));
  const keys = rankedKeys((rankingOf.get(CAROUSEL) ?? []).map(withoutPrefix), 'carousel');
  const productLists = inRankedOrder(keys, carouselsByCollection(page.components)).filter(isProductList);

  const components = page.components.flatMap((section): FlexiPageStructureModel[] => {
    if (isProductList(section)) return productLists.splice(0, 1);
    if (section.component === TOP_BANNERS || section.component === IN_BETWEEN_BANNERS)
      section.data = reRankBanners(rankingOf.get(`${section.component}_${section.id}`), section.data);
    return [section];
  });
  return { ...page, components };
}

/** Returns the page with its sections in the same order as in `shown`. Used if the request for the page's ranking failed. */
export function inOrderOf(shown: readonly FlexiPageStructureModel[], page: FlexiPageStructureWithTitleModel) {
  try {
    return shown.length > 0 ? reRankCollections(rankingShown(shown), page) : page;
  } catch {
    return page;
  }
}
