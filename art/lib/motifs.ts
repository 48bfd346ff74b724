import { readFileSync } from 'node:fs';
import { fitFrame } from '../../src/icons/builders/fitFrame';
import { parseAttributes, parseStyle, splitRoot, withoutComments, writeAttributes } from './markup';
import { inRepo } from './paths';

export const MOTIFS = 'motifs';

/** A reference from one drawing to another, written as `motif:<name>` or `icon:<group>/<name>`. */
export type Reference = { group: string; name: string };

const USE = /<use\b[^>]*\bhref="(?:motif|icon):[^>]*?(?:\/>|>\s*<\/use>)/g;

export function parseReference(href = ''): Reference | undefined {
  const [, group = MOTIFS, name] = /^(?:motif:|icon:([\w-]+)\/)([\w-]+)$/.exec(href) ?? [];
  return name ? { group, name } : undefined;
}

export const groupFolder = (group: string) =>
  group === MOTIFS ? inRepo('art/motifs') : inRepo('art/icons', group);

export const readDrawing = ({ group, name }: Reference) =>
  readFileSync(`${groupFolder(group)}/${name}.svg`, 'utf8');

export const referencesIn = (svg: string): Reference[] =>
  (withoutComments(svg).match(USE) ?? []).flatMap((tag) => parseReference(parseAttributes(tag).href) ?? []);

/**
 * Replaces each `use` of a motif or icon with a copy of its drawing, so that any renderer can show the result. The `color` and
 * the `style="--name: value"` of a `use` replace the placeholders in the copy.
 */
export function expandMotifs(svg: string): string {
  let copies = 0;
  const expand = (text: string): string =>
    text.replace(USE, (tag) => {
      const { href, x, y, width, height, color, style, ...outer } = parseAttributes(tag);
      const reference = parseReference(href);
      if (!reference) throw new Error(`Cannot use "${href}"`);

      const { frame, inherited, body } = splitRoot(readDrawing(reference));
      const root = { ...inherited, transform: fitFrame(frame, { x, y, width, height }) };
      const scope = `use${++copies}-`;
      const copy = `<g${writeAttributes(root)}>${body.replace(/\bid="|url\(#|href="#/g, `$&${scope}`)}</g>`;
      const paints = Object.entries(parseStyle(style)).map(([name, value]) => [
        name.replace(/^--/, ''),
        value,
      ]);
      return `<g${writeAttributes(outer)}>${fillGiven(expand(copy), { color, ...Object.fromEntries(paints) })}</g>`;
    });
  return expand(withoutComments(svg));
}

/**
 * Replaces the placeholders that have a value in `paints`. The other placeholders stay, because the surrounding drawing may
 * have values for them.
 */
const fillGiven = (text: string, paints: Record<string, string | undefined>) =>
  text.replace(
    /currentColor|var\(--([\w-]+)[^)]*\)/g,
    (whole, name?: string) => paints[name ?? 'color'] ?? whole,
  );
