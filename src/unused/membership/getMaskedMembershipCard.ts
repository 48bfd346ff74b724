// Unused, because the app shows the full number of a member card.
/** "9" shows a digit and "X" hides one. */
const MEMBERSHIP_CARD_MASK = '99 XXXXXXX 99 999';

/** Masks the digits in `text`. A short number gives a short result, and digits after the fourteenth are ignored. */
export function getMaskedMembershipCard(text: string) {
  const digits = [...text.replace(/\D/g, '')];
  let masked = '';
  for (const slot of MEMBERSHIP_CARD_MASK) {
    if (digits.length === 0) break;
    const digit = slot === ' ' ? undefined : digits.shift();
    masked += slot === '9' ? digit : slot;
  }
  return masked;
}
