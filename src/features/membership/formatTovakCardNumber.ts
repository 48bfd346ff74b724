import { TMIDCardFormateTypes } from '@/features/loyalty/constants';

/** Divides a card number into groups. A value with fewer than eight digits, or with other characters, stays unchanged. */
export const formatTovakCardNumber = (value: string | number, layout?: TMIDCardFormateTypes) =>
  String(value).replace(
    /^(\d{2})(\d+)(\d{2})(\d{3})$/,
    layout === TMIDCardFormateTypes.WITH_HYPHEN ? '$1-$2-$3-$4' : '$1 $2 $3 $4',
  );
