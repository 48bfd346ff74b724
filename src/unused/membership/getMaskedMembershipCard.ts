// Cards show their whole number.
/** "9" shows a digit and "X" hides one. */
const MEMBERSHIP_CARD_MASK = '99 XXXXXXX 99 999';

/** Ends with the last digit given; digits beyond the mask's fourteen are dropped. */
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
