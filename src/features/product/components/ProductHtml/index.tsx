import { createContext, type ReactNode, use, useState } from 'react';
import { SHOPPING_PDP_COMPOSITE_RENDERING_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { lazyPart } from '@/core/lazyPart';
import { createLabelDrawer } from './drawLabel';

const Engine = lazyPart(async () => (await import('./Engine')).Engine);

const SharedDrawer = createContext<ReturnType<typeof createLabelDrawer> | undefined>(undefined);

/** The fragments below it share one drawer. The flag only says whether it is used, so its change remounts no screen. */
export function ProductHtmlConfigProvider({ children }: { children: ReactNode }) {
  const isEnabled = useFeatureToggle(SHOPPING_PDP_COMPOSITE_RENDERING_ENABLED);
  const [drawer] = useState(createLabelDrawer);
  return <SharedDrawer value={isEnabled ? drawer : undefined}>{children}</SharedDrawer>;
}

/** One of a product's delivery fragments. The HTML engine is loaded only for one that is more than a label. */
export function ProductHtmlRender({ htmlInfo }: { htmlInfo: string }) {
  const drawLabel = use(SharedDrawer);
  return drawLabel?.(htmlInfo) ?? <Engine html={htmlInfo} />;
}
