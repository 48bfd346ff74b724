import { useState } from 'react';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import type { Story } from '@/design/story';
import { setMembershipCardsAction } from '../../actions';
import { TovakDigitalCardModal } from './TovakDigitalCardModal';

const card = {
  id: '1',
  cardNumber: '00100100100116',
  isDefault: true,
  isLinked: true,
  cardName: '',
  memberSince: '',
};

function Sample() {
  const [isShown, setShown] = useState(true);
  useDispatchWhen(true, () => setMembershipCardsAction([card]));
  return <TovakDigitalCardModal showModal={isShown} closeModal={() => setShown(false)} />;
}

export const stories: Story[] = [{ name: 'default', fullScreen: true, render: Sample }];
