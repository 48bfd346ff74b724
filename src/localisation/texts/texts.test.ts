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
  it('leaves only the listed texts empty', () => {
    expect(keysWhere(texts, (text) => text.trim() === '')).toEqual([...empty].sort());
  });

  it('closes every <b> tag', () => {
    expect(keysWhere(texts, (text) => (text.match(/<\/?b>/g) ?? []).length % 2 === 1)).toEqual([]);
  });

  it('has a different title for each carousel of the product page', () => {
    expect(new Set(carouselTitles.map((key) => texts[key])).size).toBe(carouselTitles.length);
  });

  it('has no broken placeholder', () => {
    expect(keysWhere(texts, (text) => /[{}]/.test(text.replace(PLACEHOLDER, '')))).toEqual([]);
  });
});

it('only the listed texts exist in Thai but not in English', () => {
  expect(keysWhere(thai, (_, key) => !(key in english))).toEqual(onlyInThai);
});

it('parts of a sentence have a space where they are joined', () => {
  expect(joined.before.filter((key) => !english[key]?.startsWith(' '))).toEqual([]);
  expect(joined.after.filter((key) => !english[key]?.endsWith(' '))).toEqual([]);
});

it('both languages use the same placeholders', () => {
  const differs = (thaiText: string, key: string) => {
    const taken = [...placeholdersOf(thaiText), ...(ownValue(placeholdersOnlyInEnglish, key) ?? [])];
    return String(taken.sort()) !== String([...placeholdersOf(english[key] ?? thaiText)].sort());
  };
  expect(keysWhere(thai, differs)).toEqual([]);
});

it('Thai texts are written in Thai letters', () => {
  const isLatin = (text: string) => !THAI_LETTER.test(text) && /[a-z]/i.test(text.replace(PLACEHOLDER, ''));
  expect(keysWhere(thai, isLatin)).toEqual([...latinInThai].sort());
});

it('English texts are written in Latin letters', () => {
  expect(keysWhere(english, (text) => THAI_LETTER.test(text))).toEqual([...thaiInEnglish].sort());
});

// Finds Thai words that a phone would split at the end of a line. Phones and `Intl.Segmenter` do not know names and loan words,
// and split them into short pieces. The test fails for each short piece that is not a word itself.
it('no line breaks inside a Thai word', () => {
  const dictionary = new Intl.Segmenter('th', { granularity: 'word' });
  const wordsOf = (text: string) =>
    Array.from(dictionary.segment(String(withWholeWords(text))), ({ segment }) => segment);
  const pieces = Object.values(thai)
    .flatMap(wordsOf)
    .filter((word) => /^[ก-ฺเ-๎]{1,2}$/.test(word));
  expect([...new Set(pieces)].filter((piece) => !shortThaiWords.includes(piece))).toEqual([]);
});
