import { useTranslation } from 'react-i18next';
import { Notice } from '@/design/molecules/Notice';

export function UnpublishedProduct() {
  const { t } = useTranslation();
  return (
    <Notice
      image="unPublishedItem"
      title={t('order.label.productNotAvailable')}
      text={t('order.message.productRemovedFromAssortment')}
    />
  );
}
