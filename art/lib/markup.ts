export type Attributes = Record<string, string>;

export const parseAttributes = (tag: string): Attributes =>
  Object.fromEntries(
    [...tag.matchAll(/([\w:-]+)=(?:"([^"]*)"|'([^']*)')/g)].map(([, name, a, b]) => [name, a ?? b]),
  );

export const writeAttributes = (attributes: Attributes) =>
  Object.entries(attributes)
    .map(([name, value]) => ` ${name}="${value}"`)
    .join('');

/** Converts `a: 1; --b: 2` to `{ a: '1', '--b': '2' }`. */
export const parseStyle = (style = ''): Attributes =>
  Object.fromEntries(
    [...style.matchAll(/([\w-]+)\s*:\s*([^;]+)/g)].map(([, name, value]) => [name, value?.trim()]),
  );

export const withoutComments = (svg: string) => svg.replace(/<!--[\s\S]*?-->/g, '');

/** Returns the frame of a drawing (its `viewBox`), the paint attributes of its root element, and the root's content. */
export function splitRoot(svg: string): { frame?: string; inherited: Attributes; body: string } {
  const [, tag, body] = /<svg\b([^>]*)>([\s\S]*)<\/svg>/.exec(withoutComments(svg)) ?? [];
  if (tag === undefined || body === undefined) throw new Error('Not an SVG drawing');
  const attributes = parseAttributes(tag);
  const inherited = Object.entries(attributes).filter(
    ([name]) => !/^(xmlns.*|viewBox|width|height|version)$/.test(name),
  );
  return { frame: attributes.viewBox, inherited: Object.fromEntries(inherited), body };
}
