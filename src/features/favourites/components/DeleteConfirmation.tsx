import { useTranslation } from 'react-i18next';
import { Modal } from '@/design/components/Modal';
import { colors } from '@/design/tokens/colors';
import { WarningIcon } from '@/icons';

const TEXTS = {
  list: ['message.deleteListModalTitle', 'message.deleteListModalMessage', 'button.deleteList'],
  item: [
    'message.deleteListItemModalTitle',
    'message.deleteListItemModalDescription',
    'button.deleteListItem',
  ],
} as const;

type Props = { of: keyof typeof TEXTS; name: string; onConfirm: () => void; onClose: () => void };

/** Asks before a list or product is deleted. Calls `onClose` after the customer has confirmed or cancelled. */
export function DeleteConfirmation({ of, name, onConfirm, onClose }: Props) {
  const { t } = useTranslation();
  const [title, question, confirm] = TEXTS[of];
  return (
    <Modal
      visible
      icon={<WarningIcon size={32} color={colors.tds_global_color_black} />}
      title={t(`favourites.${title}`)}
      description={t(`favourites.${question}`, { listName: name, productName: name })}
      confirmButtonTitle={t(`favourites.${confirm}`)}
      cancelButtonTitle={t('global.cancel')}
      onCancel={onClose}
      onConfirm={() => {
        onConfirm();
        onClose();
      }}
    />
  );
}
