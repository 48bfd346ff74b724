import { useTranslation } from 'react-i18next';
import { APP_SAME_DAY_DELIVERY, BC_1P_BULKY_DELIVERY } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useFormatDate } from '@/localisation/dates';
import {
  get3PDeliveryDate,
  getBulkyDeliveryDate,
  getPreOrderDeliveryDate,
} from '../../basketUtils/deliveryDates';
import type { DeliveryWindow } from '../../types';
import { HeaderRow, LinkLabel } from './parts';

export type LabelKind = 'oneDay' | 'ownFleet' | 'alcohol' | 'preOrder' | 'fewDays' | 'bulky';

type Props = DeliveryWindow & { shopName: string; onPress: () => void };

export function DeliveryLabel({ kind, shopName, onPress, ...window }: Props & { kind: LabelKind }) {
  const { deliveryTimeEarliestDate: earliest, deliveryTimeLatestDate: latest } = window;
  const { t } = useTranslation();
  const format = useFormatDate();
  const isSameDay = useFeatureToggle(APP_SAME_DAY_DELIVERY);
  const hasBulkySlots = useFeatureToggle(BC_1P_BULKY_DELIVERY);

  const lead = t('basket.label.getBy');
  const slot = t('product.message.chooseDeliverySlot');
  const standard = `${shopName}_standard_delivery_tooltip_button`;
  const labels = {
    oneDay: () => ({
      text: isSameDay ? slot : t('product.message.deliveryIn'),
      chevronId: `${shopName}_next_delivery_tooltip_button`,
    }),
    ownFleet: () => ({ text: slot }),
    alcohol: () => ({ text: t('alcohol.label.readT&C') }),
    preOrder: () => ({
      lead,
      text: getPreOrderDeliveryDate(earliest, latest, format),
      chevronId: `${shopName}_pre_order_tooltip_button`,
    }),
    fewDays: () => ({ lead, text: get3PDeliveryDate(t, earliest, latest), chevronId: standard }),
    bulky: () => ({
      ...(hasBulkySlots ? { text: slot } : { lead, text: getBulkyDeliveryDate(t, earliest, latest) }),
      chevronId: standard,
    }),
  };
  return <LinkLabel {...labels[kind]()} onPress={onPress} />;
}

/** Shows the delivery dates of bulky products. This row separates the bulky lines of a section from its other lines. */
export function DeliveryRangeSection({
  shopName,
  onPress,
  deliveryTimeEarliestDate,
  deliveryTimeLatestDate,
}: Props) {
  const { t } = useTranslation();
  return (
    <HeaderRow>
      <LinkLabel
        lead={t('basket.label.getBy')}
        text={getBulkyDeliveryDate(t, deliveryTimeEarliestDate, deliveryTimeLatestDate)}
        chevronId={`${shopName}_standard_delivery_tooltip_button`}
        onPress={onPress}
      />
    </HeaderRow>
  );
}
