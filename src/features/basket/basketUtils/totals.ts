import { getFirebaseRemoteConfigValue } from '@/configuration/flags/getFeatureToggle';
import { BC_BASKET_SIZE_THRESHOLD } from '@/configuration/flags/valueKeys';
import { formatOptionalPrice } from '@/core/money';
import { DEFAULT_BASKET_LIMIT } from '../constants';
import type { BasketLine } from '../types';

type Lines = readonly BasketLine[];

const amount = (value: unknown) => Number(value) || 0;
const sum = (lines: Lines, share: (line: BasketLine) => number) =>
  lines.reduce((total, line) => total + share(line), 0);

export const basketItemsTotal = (lines: Lines) => sum(lines, (line) => amount(line.originPrice));

export const basketItemsDiscount = (lines: Lines) =>
  sum(lines, ({ productDetails: { originPrice, promotedPrice, displayPrice }, quantity }) => {
    const price = amount(promotedPrice) || amount(displayPrice);
    return (amount(originPrice) - price) * quantity;
  });

function millilitresOf({ productDetails: { isAlcohol, metafields }, quantity }: BasketLine) {
  const volume = isAlcohol && metafields?.find(({ key }) => key === 'volume')?.value;
  return amount(volume) * quantity;
}

export const getAlcoholVolumeInLiters = (lines: Lines) => sum(lines, millilitresOf) / 1000;

/** The maximum number of different products in a basket. */
export const getBasketItemsLimit = () =>
  getFirebaseRemoteConfigValue(BC_BASKET_SIZE_THRESHOLD)?.asNumber() || DEFAULT_BASKET_LIMIT;

export const inBaht = (price?: number | null) => formatOptionalPrice(price, 'THB');
