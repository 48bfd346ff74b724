/** Begins the code of a voucher made of points. */
export const LOYALTY_VOUCHER_PREFIX = 'TQ-';

export const LUCKY_DRAW_NAME = 'lucky-draw';

/** A count that has not arrived yet, as opposed to 0. */
export const NOT_LOADED = -1;

export enum LEDGER_FILTER_NAME {
  ALL = 'ALL',
  EARNED = 'CREDIT',
  USED = 'DEBIT',
}

export enum LUCKY_DRAW_MY_TICKETS_FILTERS {
  ACTIVE = 'ACTIVE',
  EXPIRED = 'EXPIRED',
}

export enum TMIDCardFormateTypes {
  WITH_SPACES = 'WITH_SPACES',
  WITH_HYPHEN = 'WITH_HYPHEN',
}

/** Stands before and after the bold part of a text. */
export const BOLD_TAG_IN_TRANSLATION = '<b>';
