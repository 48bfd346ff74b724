import { ownValue } from '@/core/ownValue';
import { en } from './en';
import {
  emptyIn,
  latinInThai,
  onlyIn,
  placeholdersOnlyInEnglish,
  thaiInEnglish,
} from './manifest/exceptions';
import keysByParent from './manifest/keys.json';
import englishWording from './manifest/wording.en.json';
import thaiWording from './manifest/wording.th.json';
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
const allKeys = Object.entries(keysByParent).flatMap(([parent, names]) =>
  names.split(' ').map((name) => `${parent}.${name}`),
);

describe.each([
  { name: 'English', texts: english, absent: onlyIn.th, empty: emptyIn.en, wording: englishWording },
  { name: 'Thai', texts: thai, absent: onlyIn.en, empty: emptyIn.th, wording: thaiWording },
])('the $name table', ({ texts, absent, empty, wording }) => {
  it('has the keys of the manifest and no others', () => {
    const expected = new Set(allKeys.filter((key) => !absent.includes(key)));
    expect({
      missing: [...expected].filter((key) => !(key in texts)),
      extra: keysWhere(texts, (_, key) => !expected.has(key)),
    }).toEqual({ missing: [], extra: [] });
  });

  it('leaves only the named texts empty', () => {
    expect(keysWhere(texts, (text) => text.trim() === '')).toEqual([...empty].sort());
  });

  it('keeps the fixed wording to the letter', () => {
    expect(texts).toMatchObject(wording);
  });

  it('has no broken placeholder', () => {
    expect(keysWhere(texts, (text) => /[{}]/.test(text.replace(PLACEHOLDER, '')))).toEqual([]);
  });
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
