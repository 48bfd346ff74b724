import { useNavigation } from '@react-navigation/native';
import { SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED } from '@/configuration/flags/flagKeys';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { leaveStory, type Story } from '@/design/story';
import { setLoadingAction } from '@/features/app/actions';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { DocumentStatusType } from '../../types';
import { DocumentStatus } from '../components/DocumentStatus';
import { ActivatedTovakQorMembershipPopup, BusinessInfoPopup, DeleteFilePopup } from '../components/popups';
import { BusinessUpload } from './BusinessUpload';

const opened = { isVisible: true, onClose: leaveStory, onConfirm: leaveStory };

function SecondStep() {
  const navigation = useNavigation<AppNavigation>();
  useDispatchWhen(true, () => setLoadingAction(false));
  return <BusinessUpload navigation={navigation} route={{ key: 'story', name: Routes.BusinessUpload }} />;
}

export const stories: Story[] = [
  {
    name: 'statuses',
    render: () =>
      Object.values(DocumentStatusType).map((status) => (
        <DocumentStatus key={status} status={status} bottom={8} />
      )),
  },
  { name: 'second step', fullScreen: true, render: SecondStep },
  {
    name: 'example in the newer sheet',
    fullScreen: true,
    flags: [SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED],
    tap: 'show_example_button',
    waitMs: 1200,
    render: SecondStep,
  },
  { name: 'activated', fullScreen: true, render: () => <ActivatedTovakQorMembershipPopup {...opened} /> },
  { name: 'name advice', fullScreen: true, render: () => <BusinessInfoPopup {...opened} /> },
  { name: 'giving up the licence', fullScreen: true, render: () => <DeleteFilePopup {...opened} /> },
];
