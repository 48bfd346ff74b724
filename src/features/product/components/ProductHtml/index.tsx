import { createContext, type ReactNode, use, useState } from 'react';
import { SHOPPING_PDP_COMPOSITE_RENDERING_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { lazyPart } from '@/core/lazyPart';
import { createLabelDrawer } from './drawLabel';

const Engine = lazyPart(async () => (await import('./Engine')).Engine);

const SharedDrawer = createContext<ReturnType<typeof createLabelDrawer> | undefined>(undefined);

/**
 * Lets all delivery texts inside this provider share one cache of rendered labels. The provider stays mounted even if its
 * feature flag is off, so that a change of the flag does not remount the screen.
 */
export function ProductHtmlConfigProvider({ children }: { children: ReactNode }) {
  const isEnabled = useFeatureToggle(SHOPPING_PDP_COMPOSITE_RENDERING_ENABLED);
  const [drawer] = useState(createLabelDrawer);
  return <SharedDrawer value={isEnabled ? drawer : undefined}>{children}</SharedDrawer>;
}

/** Renders one of a product's delivery texts. Loads the HTML engine only if the text is more than a simple label. */
export function ProductHtmlRender({ htmlInfo }: { htmlInfo: string }) {
  const drawLabel = use(SharedDrawer);
  return drawLabel?.(htmlInfo) ?? <Engine html={htmlInfo} />;
}
