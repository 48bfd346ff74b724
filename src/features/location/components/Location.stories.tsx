import { useTranslation } from 'react-i18next';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { leaveStory, type Story } from '@/design/story';
import { setShowModalMultiStore } from '../actions';
import { MultiStoreShowModalType } from '../types';
import { BottomMessage } from './BottomMessage';
import { ChangeLocationWarning } from './LocationSelector/ChangeLocationWarning';

function Warning({ popup }: { popup: MultiStoreShowModalType }) {
  useDispatchWhen(true, () => setShowModalMultiStore(popup));
  return <ChangeLocationWarning onGoBack={leaveStory} onReviewBasket={leaveStory} />;
}

function NoDelivery() {
  const { t } = useTranslation();
  return <BottomMessage message={t('multistore.message.weAreUnableToDeliver')} />;
}

export const stories: Story[] = [
  {
    name: 'another store',
    fullScreen: true,
    render: () => <Warning popup={MultiStoreShowModalType.LocationChange} />,
  },
  {
    name: 'no store',
    fullScreen: true,
    render: () => <Warning popup={MultiStoreShowModalType.LocationChangeWithOOD} />,
  },
  { name: 'bottom message', fullScreen: true, render: NoDelivery },
];
