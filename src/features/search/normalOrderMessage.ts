import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { translator } from '@/localisation/translator';

export const showNormalOrderMessage = () =>
  showFlashMessage({
    type: 'info',
    icon: 'info',
    message: translator.t('search.label.displayProductResultNormally'),
  });
