import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import type { MailingAddress } from '../../types';
import { orderStyles } from '../orderStyles';

export function OrderAddress({ address }: { address?: MailingAddress }) {
  const { t } = useTranslation();
  const { company, firstName, lastName, address1, address2, city, province, zip, phone, taxId, branchId } =
    address ?? {};
  const lines = {
    company,
    name: (firstName || lastName) && `${firstName || '-'} ${lastName || '-'}`,
    address1,
    address2,
    place: [city, province, zip].filter(Boolean).join(' '),
    phone,
    taxId: taxId && `${t('order.label.taxId')}: ${taxId}`,
    branchId: branchId && `${t('order.label.branchId')}: ${branchId}`,
  };
  return Object.entries(lines).map(([name, line]) =>
    line ? (
      <Text key={name} style={orderStyles.body}>
        {line}
      </Text>
    ) : null,
  );
}

export function TitledAddress({
  kind,
  address,
}: {
  kind: 'deliveryAddress' | 'billingAddress';
  address?: MailingAddress;
}) {
  const { t } = useTranslation();
  if (!address) return null;
  return (
    <View testID={`order_${kind}`}>
      <Text style={orderStyles.title}>{t(`order.label.${kind}`)}</Text>
      <OrderAddress address={address} />
    </View>
  );
}
