import type { PropsWithChildren } from 'react';
import { useFlags } from '@/configuration/flags/FlagsProvider';
import { STORYBOOK_FLAG } from '@/configuration/flags/flagKeys';
import { useOnDemand } from '@/design/hooks/useOnDemand';

const loadCatalogue = () => import('./catalogue/StorybookScreen');

/** Shows the component catalogue in place of the app while its debug flag is on. */
export function StorybookProvider({ children }: PropsWithChildren) {
  const isOn = useFlags()[STORYBOOK_FLAG] === true;
  const { code, failed } = useOnDemand(loadCatalogue, isOn);

  // A production bundle holds an empty module in its place.
  if (isOn && code) return code.StorybookScreen ? <code.StorybookScreen /> : children;
  // The flag survives a restart, and on an empty screen nobody could switch it off.
  return isOn && !failed ? null : children;
}
