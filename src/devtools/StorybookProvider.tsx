import type { PropsWithChildren } from 'react';
import { useFlags } from '@/configuration/flags/FlagsProvider';
import { STORYBOOK_FLAG } from '@/configuration/flags/flagKeys';
import { lazyCode, useLazyCode } from '@/core/lazyCode';
import { trackError } from '@/tracking/trackError';

const catalogue = lazyCode(() => import('./catalogue/StorybookScreen'));

/** Shows the component catalogue instead of the app while its debug flag is on. */
export function StorybookProvider({ children }: PropsWithChildren) {
  const isOn = useFlags()[STORYBOOK_FLAG] === true;
  const { code, failed } = useLazyCode(catalogue, isOn, trackError);

  // In a production bundle, the catalogue is an empty module, so the app is shown.
  if (isOn && code) return code.StorybookScreen ? <code.StorybookScreen /> : children;
  // Shows the app if the catalogue can't be loaded, so that the flag can be switched off in the debug menu.
  return isOn && !failed ? null : children;
}
