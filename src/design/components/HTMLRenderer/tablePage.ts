import { isDomElement, isDomText, type Node } from '@native-html/render';
import { colors } from '../../tokens/colors';
import { isSafeLink } from './links';

const words = (list: string) => new Set(list.split(' '));

const KEPT_TAGS = words(
  'table caption colgroup col thead tbody tfoot tr th td p div span br b strong i em u s sub sup small ul ol li a img h1 h2 h3 h4 h5 h6',
);
const EMPTY_TAGS = words('br col img');
/** Tags that are removed together with their content. Other unknown tags are removed, but their content stays. */
const DROPPED_TAGS = words('script style iframe object template noscript svg math');
const PLAIN_ATTRIBUTES = words('colspan rowspan span align valign alt style');
const LINK_ATTRIBUTES = words('href src');

const escapeText = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Converts a node back to HTML, with only the allowed tags and attributes. */
function safeMarkup(node: Node): string {
  if (isDomText(node)) return escapeText(node.data);
  if (!isDomElement(node) || DROPPED_TAGS.has(node.name)) return '';

  const content = node.children.map(safeMarkup).join('');
  if (!KEPT_TAGS.has(node.name)) return content;

  const attributes = Object.entries(node.attribs)
    .filter(([name, value]) => PLAIN_ATTRIBUTES.has(name) || (LINK_ATTRIBUTES.has(name) && isSafeLink(value)))
    .map(([name, value]) => ` ${name}="${escapeText(value)}"`)
    .join('');
  return `<${node.name}${attributes}>${EMPTY_TAGS.has(node.name) ? '' : `${content}</${node.name}>`}`;
}

const STYLE = `
  body { margin: 0; overflow-y: hidden; color: ${colors.tds_global_color_black}; -webkit-text-size-adjust: none;
    font: 14px/1.5 'App', 'Noto Sans Thai', system-ui, sans-serif; }
  main { display: flow-root; }
  table { width: 100% !important; border-collapse: collapse; background: ${colors.tds_global_color_white}; }
  th, td { padding: 6px 8px; border: 1px solid ${colors.tds_global_color_black}; overflow-wrap: anywhere; }
  th { font-weight: 600; text-align: start; }
  p { margin: 0; }
  a { color: ${colors.tds_global_color_red}; }
  img { max-width: 100%; }`;

const SCRIPT = `
  const tell = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));
  document.addEventListener('DOMContentLoaded', () => {
    const main = document.querySelector('main');
    new ResizeObserver(() => tell({ height: main.getBoundingClientRect().height })).observe(main);
  });
  document.addEventListener('click', (event) => {
    event.preventDefault();
    const link = event.target.closest('a[href]');
    if (link) tell({ link: link.href });
  });`;

/**
 * Returns an HTML page that shows one table. The page reports its height and the links that are tapped. Its content security
 * policy blocks all scripts except the first one.
 */
export const tablePage = (table: Node, fontFaces: string) => `<!doctype html><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no">
<script>${SCRIPT}</script>
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src http: https:; style-src 'unsafe-inline'; font-src data:">
<style>${fontFaces}${STYLE}</style><main>${safeMarkup(table)}</main>`;
