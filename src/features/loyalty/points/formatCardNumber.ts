import { MEMBER_CARD_NUMBER_MASK } from '../constants';

/** Lays out the digits of a card's number, also of an incomplete one; other characters are skipped. */
export function formatCardNumber(text?: string | null) {
  const digits = [...(text ?? '').replace(/\D/g, '')];
  return MEMBER_CARD_NUMBER_MASK.replace(/9/g, () => digits.shift() ?? '').trimEnd();
}
