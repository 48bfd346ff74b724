import { useState } from 'react';
import type { ScreenProps } from '@/navigation/types';
import { LoadedCardList } from '../components/LoadedCardList';

/** The card list as a route, for whatever leads to it from outside the More screen. */
export function MemberCardList({ navigation }: ScreenProps) {
  const [isOpen, setOpen] = useState(true);
  return <LoadedCardList open={isOpen} onClose={() => setOpen(false)} onGone={navigation.goBack} />;
}
