import { type TextKey, translator } from '@/localisation/translator';
import { dialog } from '@/platform/dialog';
import { linking } from '@/platform/linking';

/** For a permission that the system no longer asks for: only its settings can give it. */
export function pointToSettings(reason: TextKey) {
  const { t } = translator;
  dialog.alert(t('maintenance.message.openSettings'), t(reason), [
    { text: t('maintenance.message.cancel'), style: 'cancel' },
    { text: t('maintenance.message.openSettings'), onPress: linking.openSettings },
  ]);
}
