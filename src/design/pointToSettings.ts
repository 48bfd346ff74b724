import { type TextKey, translator } from '@/localisation/translator';
import { dialog } from '@/platform/dialog';
import { linking } from '@/platform/linking';

/**
 * Asks the customer to open the system's settings. Use it for a permission that was refused and that the system no longer asks
 * for.
 */
export function pointToSettings(reason: TextKey) {
  const { t } = translator;
  dialog.alert(t('maintenance.message.openSettings'), t(reason), [
    { text: t('maintenance.message.cancel'), style: 'cancel' },
    { text: t('maintenance.message.openSettings'), onPress: linking.openSettings },
  ]);
}
