import { json, jsonBody } from '../../core/replies';
import type { Request, Route, Service } from '../../core/types';
import { collections } from '../../data/catalogue/collections';
import { products } from '../../data/catalogue/products';
import { bundles } from '../../data/loyalty/promotions';
import { requireCustomer } from '../auth';
import { basketOf } from '../basket/baskets';
import { presentPromotions } from '../basket/present';
import { priceBasket } from '../basket/prices';
import { languageOf } from '../products/present';
import { presentBundle, productIdsOf } from './bundles';
import { ruleIdOf } from './earnings';
import { promotionPictures } from './pictures';

/** Returns the promotions for the customer's stored basket, even if the request contains other lines. */
const suggestions = (request: Request) =>
  json(presentPromotions(priceBasket(basketOf(requireCustomer(request))), request));

function status(request: Request) {
  requireCustomer(request);
  const { promotionIds } = jsonBody<{ promotionIds: string[] }>(request);
  const usedUp = collections.filter(({ reward }) => reward?.isUsedUp).map(ruleIdOf);
  return json({ disabledPromotionIds: promotionIds.filter((id) => usedUp.includes(id)) });
}

const routesUnder = (base: string): Route[] => [
  { method: 'GET', path: base, answer: suggestions },
  { method: 'POST', path: `${base}/promotion-lite`, answer: suggestions },
  { method: 'POST', path: `${base}/calculate-promotion-lite`, answer: suggestions },
  { method: 'POST', path: `${base}/promotion-status`, answer: status },
];

const schema = `
  type BundleItems { itemIds: [String!]!, itemTargetType: String, itemTargetValue: Float }
  type BundleRules {
    promoType: String, promoAdviseDesc: String, conditionType: String, targetType: String, targetValue: Float
    list: [BundleItems!]!, rewardType: Int, rewardValue: Float, maxPerInvoice: Int, maxPerCustomer: Int, isTargeted: Boolean
  }
  type Bundle {
    itemId: String!, promoId: String!, title: String!, description: String, startDate: String!, endDate: String!
    type: String!, subType: String!, meta: BundleRules
  }
  extend type Query {
    getKX9Promotions(
      ids: [String!], skuIds: [String!], tovakIds: [String!], storeCodes: [String!], conditionFilter: String!, lang: String!
    ): [Bundle!]!
  }
`;

const getKX9Promotions = ({ tovakIds, lang }: { tovakIds?: string[] | null; lang: string }) =>
  products
    .filter(({ sku }) => tovakIds?.includes(sku))
    .flatMap((product) =>
      bundles
        .filter((bundle) => productIdsOf(bundle).includes(product.id))
        .map((bundle) => presentBundle(bundle, product, languageOf(lang))),
    );

export const promotions: Service = {
  routes: [
    ...['/basket/api/v1/promotions', '/campaign/api/v1/promotions'].flatMap(routesUnder),
    ...promotionPictures,
  ],
  graphql: [{ endpoints: ['product'], schema, resolvers: { getKX9Promotions } }],
};
