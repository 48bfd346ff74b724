import { MEMBER_CARD_NUMBER_MASK } from '../constants';

/** Formats the digits of a card number, which may be incomplete. Other characters are removed. */
export function formatCardNumber(text?: string | null) {
  const digits = [...(text ?? '').replace(/\D/g, '')];
  return MEMBER_CARD_NUMBER_MASK.replace(/9/g, () => digits.shift() ?? '').trimEnd();
}
