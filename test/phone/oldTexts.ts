import type { ReactTestRendererJSON } from 'react-test-renderer';
import { formatIn } from '@/localisation/dates';
import type { Locale } from '@/localisation/language';
import { en } from '@/localisation/texts/en';
import { th } from '@/localisation/texts/th';

export type Drawn = ReactTestRendererJSON | string | null;

const TABLES = { en, th };
/** What a customer reads or hears beside an element's children. */
const TEXT_PROPS = ['accessibilityLabel', 'aria-label', 'placeholder', 'title'];
/** A shorter piece of a text with values, such as "of", is found in too many others. */
const TELLING_LENGTH = 8;

/** The same in both languages by design: the switch's label, a message's date. */
const FIXED = /^(EN|\d\d [A-Z][a-z]{2} \d\d)$/;

const textsIn = (part: unknown): string[] =>
  typeof part === 'string' ? [part] : Object.values(part ?? {}).flatMap(textsIn);

/** What stands between a text's tags and values. */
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
    // A passing message ends as it began, and a hidden native header has its route's name as its title.
    if (node.props.testID === 'flash_message' || node.props.hidden) return [];
    const props = TEXT_PROPS.map((name) => node.props[name]).filter((text) => typeof text === 'string');
    return [...props, ...drawnTexts(node.children)];
  });
}

/** What is drawn from the table of a language, and the dates that are written in it. */
export function textsOf(language: Locale, nodes: Drawn | Drawn[]) {
  const { wholes, pieces, date } = signs[language];
  return [...new Set(drawnTexts(nodes))]
    .filter((text) => !FIXED.test(text))
    .filter((text) => wholes.has(text) || date.test(text) || pieces.some((piece) => text.includes(piece)));
}
