import { useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SAVE_MODAL_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { Modal } from '@/design/components/Modal';
import { InfoSmIcon } from '@/icons';
import { useQuestionBeforeBack } from '../hooks/screenHooks';
import { useHeldTab } from '../hooks/tabStackHooks';
import { popScreen } from '../popScreen';
import type { AppNavigation } from '../types';
import { HeaderLeftButton } from './HeaderButtons';

/** If there are unsaved changes, asks before going back. The changes are kept when the customer opens another tab. */
export function LeaveQuestion({
  navigation,
  hasChanges,
}: {
  navigation: AppNavigation;
  hasChanges: boolean;
}) {
  const { t } = useTranslation();
  const mustAsk = useFeatureToggle(SAVE_MODAL_ENABLED) && hasChanges;
  const [isAsking, setAsking] = useState(false);
  useHeldTab(navigation, hasChanges);
  useQuestionBeforeBack(mustAsk ? () => setAsking(true) : undefined);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: mustAsk ? () => <HeaderLeftButton onPress={() => setAsking(true)} /> : undefined,
    });
  }, [mustAsk, navigation]);

  function leave() {
    setAsking(false);
    popScreen(navigation);
  }

  return (
    <Modal
      visible={isAsking}
      icon={<InfoSmIcon size={34} />}
      title={t('refundOptions.leaveModal.title')}
      description={t('refundOptions.leaveModal.description')}
      columnReverse
      buttonSmall={false}
      confirmButtonTitle={t('refundOptions.leaveModal.leave')}
      cancelButtonTitle={t('refundOptions.leaveModal.stay')}
      onConfirm={leave}
      onCancel={() => setAsking(false)}
    />
  );
}
