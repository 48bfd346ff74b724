import { TMIDCardFormateTypes } from '@/features/loyalty/constants';

/** Anything but eight or more digits is left as it is. */
export const formatTovakCardNumber = (value: string | number, layout?: TMIDCardFormateTypes) =>
  String(value).replace(
    /^(\d{2})(\d+)(\d{2})(\d{3})$/,
    layout === TMIDCardFormateTypes.WITH_HYPHEN ? '$1-$2-$3-$4' : '$1 $2 $3 $4',
  );
