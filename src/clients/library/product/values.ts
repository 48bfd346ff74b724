import { config } from '../config';

type Quantity = number | null | undefined;
type Written = string | null | undefined;

export enum MarketplaceType {
  CONSIGNMENT = 'Consignment',
  DROPSHIP_SOD = 'Dropship_SOD',
  DROPSHIP_FBM = 'Dropship_FBM',
}

export const roundUptoTwoDecimals = (value: Quantity) =>
  value ? Math.round((value + Number.EPSILON) * 100) / 100 : 0;

/** Returns null if the text is not a number, and also for "0". */
export function roundUpStringToTwoDecimalsOrNull(text: Written) {
  const value = Number(text);
  return value ? roundUptoTwoDecimals(value) : null;
}

export const roundQuantityAndAddUnit = (quantity: Quantity, unit: Written) =>
  quantity && unit ? `${roundUptoTwoDecimals(quantity)} ${unit}` : '';

export const makeSize = (netContent: Quantity, netContentUnit: Written, units: Quantity, unitType: Written) =>
  [roundQuantityAndAddUnit(netContent, netContentUnit), roundQuantityAndAddUnit(units, unitType)]
    .filter(Boolean)
    .join(' × ');

export function parseIntStringOrNull(text: Written) {
  const value = Number.parseInt(text ?? '', 10);
  return Number.isNaN(value) ? null : value;
}

/**
 * Returns the name of the marketplace platform if the platform delivers the goods, or null if not. `marketplaceType` is null
 * for the retailer's own goods, and undefined if the type is unknown.
 */
export const getFulfilledByPlatform = (marketplaceType: Written) =>
  marketplaceType === null || marketplaceType === MarketplaceType.CONSIGNMENT
    ? config.FULFILLED_BY_PLATFORM_CONSIGNMENT
    : null;
