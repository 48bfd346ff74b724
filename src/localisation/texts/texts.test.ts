import { ownValue } from '@/core/ownValue';
import { withWholeWords } from '../wholeWords';
import { en } from './en';
import {
  carouselTitles,
  emptyIn,
  joined,
  latinInThai,
  onlyInThai,
  placeholdersOnlyInEnglish,
  shortThaiWords,
  thaiInEnglish,
} from './exceptions';
import { th } from './th';

type Table = { [name: string]: string | Table };
type Texts = Record<string, string>;

const PLACEHOLDER = /{{\s*(\w+)\s*}}/g;
const THAI_LETTER = /[ก-ฮ]/;

const entriesOf = (table: Table, parent = ''): [string, string][] =>
  Object.entries(table).flatMap(([name, value]) =>
    typeof value === 'string' ? [[parent + name, value]] : entriesOf(value, `${parent}${name}.`),
  );

const keysWhere = (texts: Texts, holds: (text: string, key: string) => boolean) =>
  Object.entries(texts)
    .filter(([key, text]) => holds(text, key))
    .map(([key]) => key)
    .sort();

const placeholdersOf = (text: string) => new Set(Array.from(text.matchAll(PLACEHOLDER), (found) => found[1]));

const english: Texts = Object.fromEntries(entriesOf(en));
const thai: Texts = Object.fromEntries(entriesOf(th));

describe.each([
  { name: 'English', texts: english, empty: emptyIn.en },
  { name: 'Thai', texts: thai, empty: emptyIn.th },
])('the $name table', ({ texts, empty }) => {
  it('leaves only the named texts empty', () => {
    expect(keysWhere(texts, (text) => text.trim() === '')).toEqual([...empty].sort());
  });

  it('ends each bold stretch that it begins', () => {
    expect(keysWhere(texts, (text) => (text.match(/<\/?b>/g) ?? []).length % 2 === 1)).toEqual([]);
  });

  it('titles the carousels of a page differently', () => {
    expect(new Set(carouselTitles.map((key) => texts[key])).size).toBe(carouselTitles.length);
  });

  it('has no broken placeholder', () => {
    expect(keysWhere(texts, (text) => /[{}]/.test(text.replace(PLACEHOLDER, '')))).toEqual([]);
  });
});

it('has few texts in Thai only', () => {
  expect(keysWhere(thai, (_, key) => !(key in english))).toEqual(onlyInThai);
});

it('keeps joined words apart', () => {
  expect(joined.before.filter((key) => !english[key]?.startsWith(' '))).toEqual([]);
  expect(joined.after.filter((key) => !english[key]?.endsWith(' '))).toEqual([]);
});

it('takes the same values in both languages', () => {
  const differs = (thaiText: string, key: string) => {
    const taken = [...placeholdersOf(thaiText), ...(ownValue(placeholdersOnlyInEnglish, key) ?? [])];
    return String(taken.sort()) !== String([...placeholdersOf(english[key] ?? thaiText)].sort());
  };
  expect(keysWhere(thai, differs)).toEqual([]);
});

it('writes Thai in Thai', () => {
  const isLatin = (text: string) => !THAI_LETTER.test(text) && /[a-z]/i.test(text.replace(PLACEHOLDER, ''));
  expect(keysWhere(thai, isLatin)).toEqual([...latinInThai].sort());
});

it('writes English in English', () => {
  expect(keysWhere(english, (text) => THAI_LETTER.test(text))).toEqual([...thaiInEnglish].sort());
});

// A name or loan word that the dictionary does not know falls into pieces, and some are too short to be words.
it('ends no line inside a Thai word', () => {
  const dictionary = new Intl.Segmenter('th', { granularity: 'word' });
  const wordsOf = (text: string) =>
    Array.from(dictionary.segment(String(withWholeWords(text))), ({ segment }) => segment);
  const pieces = Object.values(thai)
    .flatMap(wordsOf)
    .filter((word) => /^[ก-ฺเ-๎]{1,2}$/.test(word));
  expect([...new Set(pieces)].filter((piece) => !shortThaiWords.includes(piece))).toEqual([]);
});
