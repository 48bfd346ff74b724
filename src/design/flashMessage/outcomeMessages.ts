import { type TextKey, translator } from '@/localisation/translator';
import { showFlashMessage } from './showFlashMessage';

export const showText = (type: 'success' | 'info' | 'warning' | 'danger', key: TextKey) =>
  showFlashMessage({ type, icon: type, message: translator.t(key) });

export const showSuccess = (key: TextKey) => showText('success', key);

export const showFailure = (key: TextKey = 'global.message.somethingWentWrong') => showText('danger', key);
