import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { Modal } from '@/design/components/Modal';
import { toggleFlashMessageDetailsAction } from '@/features/app/actions';
import type { MessageDetails } from '@/features/app/types';

const describe = ({ messageType, code, description }: MessageDetails = {}) =>
  [
    messageType && `Type: ${messageType}\n\n`,
    code && `Code: ${code}\n\n`,
    description && `Description: ${description}`,
  ].join('');

/** Shows developers the technical details of a flash message. */
export function MessageDetailsModal() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { visible, data } = useAppSelector((state) => state.app.flashMessage.details);
  if (!visible) return null;

  return (
    <Modal
      visible
      title="Message Details"
      description={describe(data)}
      descriptionStyle={{ textAlign: 'left' }}
      confirmButtonTitle={t('global.ok')}
      onConfirm={() => dispatch(toggleFlashMessageDetailsAction(false))}
    />
  );
}
