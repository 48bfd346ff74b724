import { type TextKey, translator } from '@/localisation/translator';
import { showFlashMessage } from './showFlashMessage';

export const showSuccess = (key: TextKey) =>
  showFlashMessage({ type: 'success', icon: 'success', message: translator.t(key) });

export const showFailure = (key: TextKey = 'global.message.somethingWentWrong') =>
  showFlashMessage({ type: 'danger', icon: 'danger', message: translator.t(key) });
