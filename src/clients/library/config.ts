/**
 * Keeps fixed settings whose types are the literal values themselves.
 */
export const config = {
  FULFILLED_BY_PLATFORM_CONSIGNMENT: 'Quorex',
  DELIVERY_CUT_OFF_TIME: '22:00:00',
} as const;
