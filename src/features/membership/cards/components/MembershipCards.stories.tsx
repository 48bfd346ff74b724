import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { leaveStory, type Story } from '@/design/story';
import { setMembershipCardsAction } from '../../actions';
import { LinkAccountToast } from './LinkAccountToast';
import { LinkCardInfo } from './LinkCardInfo';
import { MemberCardListModal } from './MemberCardListModal';
import { TMIDBannerCta } from './TMIDBannerCta';
import { TovakDigitalCardModal } from './TovakDigitalCardModal';
import { TovakMemberCardBanner } from './TovakMemberCardBanner';

const nothing = () => {};
const card = { id: '1', cardNumber: '00100100100116', isDefault: true, isLinked: true, total_points: 2480 };
const newCard = {
  ...card,
  id: '2',
  cardNumber: '00100100100224',
  isDefault: false,
  total_points: 1,
  isNew: true,
};

function CardWithHolder() {
  const dispatch = useDispatch();
  useEffect(() => {
    const withHolder = { ...card, cardName: '', memberSince: '' };
    dispatch(setMembershipCardsAction([withHolder]));
  }, [dispatch]);
  return <TovakDigitalCardModal showModal closeModal={leaveStory} />;
}

export const stories: Story[] = [
  {
    name: 'invitation',
    render: () => <TMIDBannerCta onPress={nothing} containerStyle={{ marginVertical: 32 }} />,
  },
  { name: 'login prompt', render: () => <TovakMemberCardBanner onPressJoin={nothing} /> },
  { name: 'toast', render: () => <LinkAccountToast visible onPressLink={nothing} /> },
  { name: 'why link', render: () => <LinkCardInfo onPress={nothing} /> },
  {
    name: 'list',
    fullScreen: true,
    render: () => <MemberCardListModal open cards={[card, newCard]} onClose={leaveStory} />,
  },
  { name: 'empty list', fullScreen: true, render: () => <MemberCardListModal open onClose={leaveStory} /> },
  { name: 'digital card with holder line', fullScreen: true, render: CardWithHolder },
];
