import { noEffect, type Story } from '@/design/story';
import { LinkAccountToast } from './LinkAccountToast';

export const stories: Story[] = [
  { name: 'Toast', render: () => <LinkAccountToast visible onPressLink={noEffect} /> },
];
