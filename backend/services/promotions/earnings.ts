import { type Collection, collections } from '../../data/catalogue/collections';
import type { Names } from '../../data/catalogue/types';
import type { Customer } from '../../data/customers';
import { ORDER_POINTS, pointsFor } from '../../data/loyalty/orderPoints';
import { dayAhead, LADDER_NAME, ladder, POINTS_TERMS, type SpendOffer } from '../../data/loyalty/promotions';
import { baht, type PricedLine, sum } from '../basket/lines';
import { defaultCardNumber } from '../loyalty/members';
import { unlockedOffers } from './unlocked';

/** The progress of a basket in one promotion. `points` are the points that the basket has already earned in this promotion. */
type Standing = {
  id: string;
  name: Names;
  progress: number;
  targetValue: number;
  rewardValue: number;
  points: number;
  targetType?: 'AMOUNT' | 'UNIT';
  isTiered?: boolean;
  isLocked?: boolean;
};

export const ruleIdOf = ({ id }: Collection) => `rule-${id}`;

/**
 * The progress in a collection's promotion. When the target is reached, its next multiple becomes the new target, up to the
 * promotion's limit.
 */
function collectionStanding(collection: Collection, lines: readonly PricedLine[]): Standing[] {
  const { reward, holds, title } = collection;
  const counted = lines.filter(({ product }) => holds(product));
  if (!reward || reward.isUsedUp || counted.length === 0) return [];
  const progress = sum(counted, (line) => (reward.targetType === 'UNIT' ? line.quantity : line.total));
  const most = (reward.maxCap ?? reward.points) / reward.points;
  const times = Math.min(Math.floor(progress / reward.targetValue), most);
  return [
    {
      ...reward,
      id: ruleIdOf(collection),
      name: title,
      progress,
      targetValue: reward.targetValue * Math.min(times + 1, most),
      rewardValue: reward.points,
      points: times * reward.points,
    },
  ];
}

const spendStanding = ({ id, name, spend, points }: SpendOffer, spent: number): Standing => ({
  id,
  name,
  progress: spent,
  targetValue: spend,
  rewardValue: points,
  points: spent >= spend ? points : 0,
});

/**
 * The steps of the promotion for large baskets, from the highest step that the order has reached. All steps after the next one
 * are locked.
 */
function ladderStandings(spent: number) {
  const reached = ladder.findLastIndex(({ spend }) => spent >= spend);
  return ladder
    .map((step, level) => ({ ...spendStanding(step, spent), isLocked: level > reached + 1 }))
    .slice(Math.max(reached, 0));
}

function presentPromotion(standing: Standing) {
  const { id, name, progress, targetValue, rewardValue, targetType = 'AMOUNT', isLocked = false } = standing;
  return {
    id,
    campaignName: name.en,
    campaignNameTh: name.th,
    eventType: 'ORDER_DELIVERED',
    type: 'ORDER_ITEMS_AMOUNT',
    conditionType: standing.isTiered ? 'TIERED' : 'THRESHOLD',
    conditionDetail: {
      targetType,
      targetValue,
      rewardType: 'POINTS',
      rewardValue,
      applied: standing.points > 0,
      locked: isLocked,
    },
    startDate: dayAhead(-3),
    endDate: dayAhead(14),
    progress,
    suggestionAmount: Math.max(baht(targetValue - progress), 0),
    is3P: false,
    active: !isLocked,
    showOnBasket: !isLocked,
    termsEn: POINTS_TERMS.en,
    termsTh: POINTS_TERMS.th,
  };
}

const presentGroup = (groupId: string, name: Names, standings: Standing[]) => ({
  groupId,
  groupName: name.en,
  groupNameTh: name.th,
  basketPromotion: groupId !== '',
  promotions: standings.map(presentPromotion),
});

const presentEstimate = ({ id, name, points }: Pick<Standing, 'id' | 'name' | 'points'>) => ({
  ruleId: id,
  ruleName: name.en,
  points,
  campaignName: name.en,
  campaignNameTh: name.th,
  is3P: false,
});

/**
 * The points that an order of these lines would earn, and what is missing for more points. Only customers with a member card
 * get promotions.
 */
export function earningsOf(customer: Customer | undefined, lines: readonly PricedLine[], spent: number) {
  const card = customer && defaultCardNumber(customer);
  const ofProducts = card
    ? collections.flatMap((one) => (one.reward ? collectionStanding(one, lines) : []))
    : [];
  const ofCodes = card ? unlockedOffers(card).map((offer) => spendStanding(offer, spent)) : [];
  const steps = card ? ladderStandings(spent) : [];
  const ofOrder = { id: 'order-points', name: ORDER_POINTS, points: pointsFor(spent) };
  // The app shows the missing amount in baht, so promotions that count units are left out.
  const singles = [...ofCodes, ...ofProducts.filter(({ targetType }) => targetType === 'AMOUNT')];
  return {
    skuBasedPromotions: ofProducts.map(presentPromotion),
    estimatedPointsDetails: [ofOrder, ...ofProducts, ...ofCodes, ...steps]
      .filter(({ points }) => points > 0)
      .map(presentEstimate),
    promotionSuggestions: [
      ...singles.map((single) =>
        presentGroup('', single.name, [{ ...single, rewardValue: single.points || single.rewardValue }]),
      ),
      ...(card ? [presentGroup('big-basket', LADDER_NAME, steps)] : []),
    ],
  };
}
