import { BC_ENABLE_REMOVE_BASKET_INFO_TOASTS } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { type TextKey, translator } from '@/localisation/translator';

export const say = (type: 'success' | 'info' | 'warning' | 'danger', key: TextKey) =>
  showFlashMessage({ type, icon: type, message: translator.t(key) });

export function saySaved() {
  if (!getFeatureToggle(BC_ENABLE_REMOVE_BASKET_INFO_TOASTS))
    say('success', 'address.message.addressDetailSaved');
}
