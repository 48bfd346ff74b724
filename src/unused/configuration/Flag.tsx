// Components ask `useFeatureToggle`, or `useFlags` for a switch of the debug menu.
import type { PropsWithChildren } from 'react';
import { useFlags } from '@/configuration/flags/FlagsProvider';
import { ownValue } from '@/core/ownValue';

export const useFlag = (name: string) => Boolean(ownValue(useFlags(), name));

/** Draws its children while the debug menu's switch of that name is on. */
export function Flag({ name, children }: PropsWithChildren<{ name: string }>) {
  return useFlag(name) ? children : null;
}
