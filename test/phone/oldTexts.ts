import type { ReactTestRendererJSON } from 'react-test-renderer';
import { formatIn } from '@/localisation/dates';
import type { Locale } from '@/localisation/language';
import { en } from '@/localisation/texts/en';
import { th } from '@/localisation/texts/th';

export type Drawn = ReactTestRendererJSON | string | null;

const TABLES = { en, th };
/** The props with text that a customer reads or hears, besides an element's children. */
const TEXT_PROPS = ['accessibilityLabel', 'aria-label', 'placeholder', 'title'];
/** The minimum length of a text fragment. Shorter fragments, such as "of", appear in too many other texts. */
const TELLING_LENGTH = 8;

/** Texts that are the same in both languages on purpose: the label of the language switch, and the date of a message. */
const FIXED = /^(EN|\d\d [A-Z][a-z]{2} \d\d)$/;

const textsIn = (part: unknown): string[] =>
  typeof part === 'string' ? [part] : Object.values(part ?? {}).flatMap(textsIn);

/** Returns the fragments of a text between its tags and values. */
const piecesOf = (text: string) =>
  text
    .split(/<[^>]*>|\{\{.*?\}\}/)
    .map((piece) => piece.trim())
    .filter((piece) => /\p{L}{2}/u.test(piece));

function signsOf(language: Locale, other: Locale) {
  const otherTexts = textsIn(TABLES[other]).join('\n');
  const own = (texts: string[]) => texts.flatMap(piecesOf).filter((piece) => !otherTexts.includes(piece));
  const texts = textsIn(TABLES[language]);
  const months = Array.from({ length: 12 }, (_, month) => Date.UTC(2025, month, 15)).flatMap((day) =>
    ['MMM', 'MMMM'].map((format) => formatIn(language, format, day).replaceAll('.', '\\.')),
  );
  return {
    wholes: new Set(own(texts)),
    pieces: own(texts.filter((text) => text.includes('{{'))).filter(({ length }) => length >= TELLING_LENGTH),
    date: new RegExp(`\\d (${months.join('|')})(?![a-z])|(${months.join('|')}),? \\d`),
  };
}

const signs = { en: signsOf('en', 'th'), th: signsOf('th', 'en') };

function drawnTexts(nodes: Drawn | Drawn[]): string[] {
  return [nodes].flat().flatMap((node) => {
    if (!node || typeof node === 'string') return node?.trim() ?? [];
    // Skips flash messages, which keep their language until they close, and hidden native headers, whose title is the route's
    // name.
    if (node.props.testID === 'flash_message' || node.props.hidden) return [];
    const props = TEXT_PROPS.map((name) => node.props[name]).filter((text) => typeof text === 'string');
    return [...props, ...drawnTexts(node.children)];
  });
}

/** Returns the rendered texts that are in the translations of this language, and the dates written in this language. */
export function textsOf(language: Locale, nodes: Drawn | Drawn[]) {
  const { wholes, pieces, date } = signs[language];
  return [...new Set(drawnTexts(nodes))]
    .filter((text) => !FIXED.test(text))
    .filter((text) => wholes.has(text) || date.test(text) || pieces.some((piece) => text.includes(piece)));
}
