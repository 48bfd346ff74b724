import { dateFormats } from '@/configuration/constants/dateFormats';
import { Text } from '@/design/atoms/Text';
import { texts } from '@/features/basket/components/textStyles';
import { useFormatDate } from '@/localisation/dates';
import { getPromotionDate } from '../wording';

type Props = {
  of: { startDate?: string | null; endDate?: string | null };
  /** Whether the dates have the format "DD-MM-YYYY", as in complex promotions. */
  isComplex?: boolean;
  withYear?: boolean;
};

export function Period({ of, isComplex, withYear }: Props) {
  const format = useFormatDate();
  const { startDate, endDate } = getPromotionDate(of.startDate, of.endDate, !isComplex);
  const day = format(dateFormats.productDetailDate);
  const lastDay = withYear ? format(dateFormats.loyaltyCampaignCardEndDate) : day;
  return <Text style={texts.note}>{`${day(startDate)} - ${lastDay(endDate)}`}</Text>;
}
