import { leaveStory, noEffect, type Story } from '@/design/story';
import { MemberCardListModal } from './MemberCardListModal';
import { TMIDBannerCta } from './TMIDBannerCta';
import { TovakMemberCardBanner } from './TovakMemberCardBanner';

const card = { id: '1', cardNumber: '00100100100116', isDefault: true, isLinked: true, total_points: 2480 };
const newCard = {
  ...card,
  id: '2',
  cardNumber: '00100100100224',
  isDefault: false,
  total_points: 1,
  isNew: true,
};

export const stories: Story[] = [
  {
    name: 'invitation',
    render: () => <TMIDBannerCta onPress={noEffect} containerStyle={{ marginVertical: 32 }} />,
  },
  { name: 'login prompt', render: () => <TovakMemberCardBanner onPressJoin={noEffect} /> },
  {
    name: 'list',
    fullScreen: true,
    render: () => <MemberCardListModal open cards={[card, newCard]} onClose={leaveStory} />,
  },
  { name: 'empty list', fullScreen: true, render: () => <MemberCardListModal open onClose={leaveStory} /> },
];
