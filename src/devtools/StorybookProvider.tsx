import type { PropsWithChildren } from 'react';
import { useFlags } from '@/configuration/flags/FlagsProvider';
import { STORYBOOK_FLAG } from '@/configuration/flags/flagKeys';
import { lazyCode, useLazyCode } from '@/core/lazyCode';
import { trackError } from '@/tracking/trackError';

const catalogue = lazyCode(() => import('./catalogue/StorybookScreen'));

/** Shows the component catalogue in place of the app while its debug flag is on. */
export function StorybookProvider({ children }: PropsWithChildren) {
  const isOn = useFlags()[STORYBOOK_FLAG] === true;
  const { code, failed } = useLazyCode(catalogue, isOn, trackError);

  // A production bundle holds an empty module in its place.
  if (isOn && code) return code.StorybookScreen ? <code.StorybookScreen /> : children;
  // The flag survives a restart, and on an empty screen nobody could switch it off.
  return isOn && !failed ? null : children;
}
