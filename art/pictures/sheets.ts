/*
 * Reads the SVG sheets and turns each `symbol` into a drawing that stands alone. All elements are
 * first collected by id from both folders, because a symbol may use parts from another sheet. The
 * references of each symbol are then followed, and the parts found go into its `defs`.
 */
import { readFileSync } from 'node:fs';
import { parseAttributes, splitRoot } from '../lib/markup';
import { expandMotifs } from '../lib/motifs';
import { inRepo, svgNames } from '../lib/paths';

export type Picture = { name: string; sheet: string; width: number; svg: string };

type Element = { id: string; sheet: string; markup: string };

/**
 * Returns the top-level elements of a sheet (an SVG file with several pictures). They are recognised by their indentation of
 * two spaces.
 */
function readSheet(folder: string, sheet: string): Element[] {
  const { body } = splitRoot(readFileSync(`${folder}/${sheet}.svg`, 'utf8'));
  // The lookahead keeps the "<" in the piece, so every piece after the first begins with its own
  // tag. A piece is skipped unless `id` is the tag's first attribute.
  return body.split(/^ {2}(?=<\w)/m).flatMap((markup) => {
    const id = /^<\w+ id="([^"]+)"/.exec(markup)?.[1];
    return id ? [{ id, sheet, markup: markup.trim() }] : [];
  });
}

function readElements(): Map<string, Element> {
  const elements = new Map<string, Element>();
  for (const folder of [inRepo('art/pictures'), inRepo('art/pictures/parts')]) {
    for (const element of svgNames(folder).flatMap((sheet) => readSheet(folder, sheet))) {
      // References contain only an id, not a sheet, so an id must be unique across both folders.
      if (elements.has(element.id)) throw new Error(`"${element.id}" is drawn twice`);
      elements.set(element.id, element);
    }
  }
  return elements;
}

function partsOf(picture: Element, elements: Map<string, Element>): Element[] {
  const used = new Set([picture]);
  // A `Set` also visits items that are added during the loop, so parts of parts are found too. It
  // holds each element once, so parts that refer to each other don't cause an endless loop.
  for (const { id, markup } of used) {
    for (const [, name = ''] of markup.matchAll(/(?:href="|url\()#([\w-]+)/g)) {
      const part = elements.get(name);
      if (!part) throw new Error(`"${id}" uses "${name}", which is not drawn`);
      used.add(part);
    }
  }
  // The picture itself was added first, and is not one of its own parts.
  return [...used].slice(1);
}

/** Returns every `symbol` of the sheets as a separate drawing, with only the parts and motifs that it uses. */
export function readPictures(): Picture[] {
  const elements = readElements();
  return [...elements.values()].flatMap((element) => {
    const [, tag, body] = /^<symbol([^>]*)>([\s\S]*)<\/symbol>$/.exec(element.markup) ?? [];
    // Elements other than symbols don't match. They serve only as parts.
    if (!tag) return [];
    const parts = partsOf(element, elements).map(({ markup }) => markup);
    // The symbol's attributes move to the root element, so its `width` and any other attributes
    // apply to the drawing.
    const svg = `<svg xmlns="http://www.w3.org/2000/svg"${tag}><defs>${parts.join('')}</defs>${body}</svg>`;
    const width = Number(parseAttributes(tag).width);
    return [{ name: element.id, sheet: element.sheet, width, svg: expandMotifs(svg) }];
  });
}
