import type { PropsWithChildren } from 'react';
import { Pressable } from 'react-native';
import { pressTarget } from '@/design/accessibility';
import { sharedStyles } from '@/design/sharedStyles';
import { listStyles } from './listStyles';

type Props = PropsWithChildren<{ id: string; disabled: boolean; onPress: () => void }>;

export function AreaRow({ id, ...pressable }: Props) {
  return (
    <Pressable
      role="button"
      {...pressTarget(id)}
      {...pressable}
      style={({ pressed }) => [listStyles.row, pressed && sharedStyles.pressedContainer]}
    />
  );
}
