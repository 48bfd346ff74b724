/*
 * Prepares the HTML library for product texts and exports a component that adds only the HTML
 * string. The settings are built once, when the module loads, so every render passes the same
 * objects.
 */
import { HTMLContentModel, HTMLElementModel } from '@native-html/render';
import { SCREEN_WIDTH, SPACING_HORIZONTAL_DEFAULT } from '@/configuration/constants/layout';
import { HTMLContent } from '@/design/components/HTMLRenderer/HTMLContent';
import { spaces } from '@/design/tokens/spaces';
import { ProductHtmlRenders } from './renderers';
import { customSystemFonts, ProductCustomHtmlDefaultStyles, ProductHtmlCustomTags } from './tags';

/**
 * The library needs a model for a tag that is not standard HTML. The block model lets such a tag
 * contain other blocks as well as text.
 */
const customElementModelHelper = (tagName: string) =>
  HTMLElementModel.fromCustomModel({ tagName, contentModel: HTMLContentModel.block });

/**
 * The list of custom tags is the only source, so a tag added there gets its model here.
 */
const ProductHtmlModels = Object.fromEntries(
  ProductHtmlCustomTags.map((tag) => [tag, customElementModelHelper(tag)]),
);

const CONFIG = {
  contentWidth: SCREEN_WIDTH - SPACING_HORIZONTAL_DEFAULT,
  customSystemFonts,
  customHTMLElementModels: ProductHtmlModels,
  tagsStyles: ProductCustomHtmlDefaultStyles,
  renderers: ProductHtmlRenders,
  renderersProps: {
    ul: {
      markerBoxStyle: { paddingRight: spaces.tds_global_space_10, marginTop: spaces.tds_global_space_8 },
    },
  },
};

/** The full HTML renderer, which also supports the product service's own tags. */
export const Engine = ({ html }: { html: string }) => <HTMLContent {...CONFIG} source={{ html }} />;
