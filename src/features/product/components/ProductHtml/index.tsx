import {
  defaultSystemFonts,
  RenderHTMLConfigProvider,
  RenderHTMLSource,
  TRenderEngineProvider,
} from '@native-html/render';
import { createContext, type ReactNode, use } from 'react';
import { SCREEN_WIDTH, SPACING_HORIZONTAL_DEFAULT } from '@/configuration/appConstants';
import { SHOPPING_PDP_COMPOSITE_RENDERING_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { HTMLRenderer } from '@/design/components/HTMLRenderer';
import { BASE_STYLE, TAG_STYLES } from '@/design/components/HTMLRenderer/HTMLContent';
import { isSafeLink } from '@/design/components/HTMLRenderer/links';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { linking } from '@/platform/linking';
import { ProductHtmlRenders } from './renderers';
import { customSystemFonts, ProductCustomHtmlDefaultStyles, ProductHtmlModels } from './tags';

const contentWidth = SCREEN_WIDTH - SPACING_HORIZONTAL_DEFAULT;

const ENGINE = {
  baseStyle: BASE_STYLE,
  tagsStyles: { ...TAG_STYLES, ...ProductCustomHtmlDefaultStyles },
  customHTMLElementModels: ProductHtmlModels,
};
const SYSTEM_FONTS = [...defaultSystemFonts, ...customSystemFonts, ...Object.values(fonts.family.notoSans)];

const CONFIG = {
  renderers: ProductHtmlRenders,
  defaultTextProps: { allowFontScaling: false },
  renderersProps: {
    ul: {
      markerBoxStyle: { paddingRight: spaces.tds_global_space_10, marginTop: spaces.tds_global_space_8 },
    },
    a: { onPress: (_: unknown, href: string) => void (isSafeLink(href) && linking.openURL(href)) },
  },
};

const HasSharedEngine = createContext(false);

/**
 * One engine for all fragments below it. It goes around a lazily loaded list or page: around a navigator
 * the engine would load at start-up. The flag only says whether it is used, so its change remounts no screen.
 */
export function ProductHtmlConfigProvider({ children }: { children: ReactNode }) {
  const isEnabled = useFeatureToggle(SHOPPING_PDP_COMPOSITE_RENDERING_ENABLED);
  return (
    <TRenderEngineProvider {...ENGINE} systemFonts={SYSTEM_FONTS}>
      <RenderHTMLConfigProvider {...CONFIG}>
        <HasSharedEngine value={isEnabled}>{children}</HasSharedEngine>
      </RenderHTMLConfigProvider>
    </TRenderEngineProvider>
  );
}

/** One of a product's delivery fragments. */
export function ProductHtmlRender({ htmlInfo }: { htmlInfo: string }) {
  const fragment = { source: { html: htmlInfo }, contentWidth };
  if (use(HasSharedEngine)) return <RenderHTMLSource {...fragment} />;
  return <HTMLRenderer {...fragment} {...ENGINE} {...CONFIG} customSystemFonts={customSystemFonts} />;
}
