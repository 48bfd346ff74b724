import { noEffect, type Story } from '@/design/story';
import { LinkCardInfo } from './LinkCardInfo';

export const stories: Story[] = [{ name: 'default', render: () => <LinkCardInfo onPress={noEffect} /> }];
