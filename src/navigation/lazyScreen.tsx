import type { ComponentType } from 'react';
import { type LazyCode, lazyCode, useLazyCode } from '@/core/lazyCode';
import { LoadFailure } from '@/design/molecules/ScreenState';
import { PlainScreen } from './PlainScreen';
import type { ScreenProps } from './types';

type Screen = ComponentType<ScreenProps>;

/** A screen whose code is fetched when it is first shown, or on `preload`. The customer can try a failed fetch again. */
export function lazyScreen<Props>(load: () => Promise<ComponentType<Props>>) {
  const lazy = lazyCode(load as unknown as () => Promise<Screen>);
  const Screen = (props: ScreenProps) => <LazyScreen {...props} lazy={lazy} />;
  return Object.assign(Screen, { preload: lazy.preload });
}

function LazyScreen({ lazy, ...props }: ScreenProps & { lazy: LazyCode<Screen> }) {
  const { code: Loaded, failed, retry } = useLazyCode(lazy);
  if (Loaded) return <Loaded {...props} />;
  return <PlainScreen {...props}>{failed && <LoadFailure onRetry={retry} />}</PlainScreen>;
}
