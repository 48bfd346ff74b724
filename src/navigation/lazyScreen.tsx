import { type ComponentType, useEffect, useState } from 'react';
import { LoadFailure } from '@/design/molecules/ScreenState';
import { PlainScreen } from './PlainScreen';
import type { ScreenProps } from './types';

type Screen = ComponentType<ScreenProps>;

/**
 * A screen whose code is fetched when it is first shown. Unlike `React.lazy` it appears as soon as the code
 * is there (Suspense holds a fallback for 300 ms), and a fetch that failed can be tried again.
 */
export function lazyScreen<Props>(load: () => Promise<ComponentType<Props>>): Screen {
  const code: { Screen?: Screen } = {};
  const fetchCode = async () => {
    code.Screen = (await load()) as unknown as Screen;
    return code.Screen;
  };
  return (props) => <LazyScreen {...props} Ready={code.Screen} fetchCode={fetchCode} />;
}

type LazyProps = ScreenProps & { Ready?: Screen; fetchCode: () => Promise<Screen> };

function LazyScreen({ Ready, fetchCode, ...props }: LazyProps) {
  const [{ Loaded, failed }, setOutcome] = useState<{ Loaded?: Screen; failed?: boolean }>({ Loaded: Ready });

  useEffect(() => {
    if (Loaded || failed) return;
    fetchCode().then(
      (screen) => setOutcome({ Loaded: screen }),
      () => setOutcome({ failed: true }),
    );
  }, [Loaded, failed, fetchCode]);

  if (Loaded) return <Loaded {...props} />;
  return <PlainScreen {...props}>{failed && <LoadFailure onRetry={() => setOutcome({})} />}</PlainScreen>;
}
