// Unused. Instead, components use `useFeatureToggle`, or `useFlags` for a switch in the debug menu.
import type { PropsWithChildren } from 'react';
import { useFlags } from '@/configuration/flags/FlagsProvider';
import { ownValue } from '@/core/ownValue';

export const useFlag = (name: string) => Boolean(ownValue(useFlags(), name));

/** Renders its children if the switch with this name is on in the debug menu. */
export function Flag({ name, children }: PropsWithChildren<{ name: string }>) {
  return useFlag(name) ? children : null;
}
